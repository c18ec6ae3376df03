import type { ReactNode } from 'react';

import { forgetAnswers } from '@/core/gateway';
import { resetUserRecords } from '@/core/records';
import { View } from '@tivra-uikit';

import { LoadFailure } from '../page/LoadFailure';
import { ErrorBoundary } from './ErrorBoundary';

/** Stored data may have caused the error, and would do so again after a restart. */
function forget() {
  resetUserRecords();
  void forgetAnswers();
}

interface AppBoundaryProps {
  /** Removes what would cover the error page. */
  onFailure: () => void;
  children: ReactNode;
}

/** Catches errors outside of the screens. */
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
