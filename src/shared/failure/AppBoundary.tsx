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

interface AppBoundaryProps {
  /** Makes way for what tells of the failure. */
  onFailure: () => void;
  children: ReactNode;
}

/** Around the whole app, for what happens outside its screens. */
export const AppBoundary = ({ onFailure, children }: AppBoundaryProps) => (
  <ErrorBoundary
    onFailure={() => {
      forget();
      onFailure();
    }}
    renderFailure={(tryAgain) => (
      <View flex={1} backgroundColor="neutralBackgroundBase">
        <LoadFailure error={null} onRetry={tryAgain} />
      </View>
    )}
  >
    {children}
  </ErrorBoundary>
);
