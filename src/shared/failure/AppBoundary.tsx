import type { ReactNode } from 'react';

import { forgetAnswers } from '@/core/gateway';
import { resetUserRecords } from '@/core/records';
import { View } from '@tivra-uikit';

import { LoadFailure } from '../page/LoadFailure';
import { ErrorBoundary } from './ErrorBoundary';

/** What is stored would fail again, also after a restart. */
function forget() {
  resetUserRecords();
  void forgetAnswers();
}

/** Around the whole app, for what happens outside its screens. */
export const AppBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary
    onFailure={forget}
    renderFailure={(tryAgain) => (
      <View flex={1} backgroundColor="neutralBackgroundBase">
        <LoadFailure error={null} onRetry={tryAgain} />
      </View>
    )}
  >
    {children}
  </ErrorBoundary>
);
