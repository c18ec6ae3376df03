import type { ReactNode } from 'react';

import { clearGatewayData } from '@/core/gateway';
import { resetUserVars } from '@/core/state';
import { View } from '@tivra-uikit';

import { LoadError } from '../page/LoadError';
import { ErrorBoundary } from './ErrorBoundary';

/** Stored data may have caused the error, and would do so again after a restart. */
function clearStoredData() {
  resetUserVars();
  void clearGatewayData();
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
      clearStoredData();
      onFailure();
    }}
    renderFailure={(retry) => (
      <View flex={1} backgroundColor="neutralBackgroundBase">
        <LoadError error={null} onRetry={retry} />
      </View>
    )}
  >
    {children}
  </ErrorBoundary>
);
