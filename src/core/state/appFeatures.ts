import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

export const GraphqlConnectivityStates = {
  NETWORK_ERROR: 'NETWORK_ERROR',
  UNKNOWN: 'UNKNOWN',
  AUTH_ERROR: 'AUTH_ERROR',
  AVAILABLE: 'AVAILABLE',
  API_PROBLEM: 'API_PROBLEM',
} as const;
export type GraphqlConnectivityStates = keyof typeof GraphqlConnectivityStates;

export type BiometricState = {
  isBiometricsSupported: boolean;
  isBiometricsEnabled: boolean;
  isBiometricsLoading: boolean;
  /** The phone's name for its biometrics, such as "FaceID". */
  biometricsType?: string | null;
};

export type AppFeatures = {
  connectivityState: GraphqlConnectivityStates;
  appState: string;
  isOffline: boolean;
  kalumFoodToTivraNoticeHasBeenDisplayed: boolean;
  updateAppModal: boolean;
  showArchiveFeatureModal: boolean;
  showRememberFeatureModal: boolean;
  notificationModal: boolean;
  notificationsEnabled: boolean;
  userFeedbackModal: boolean;
  biometric: BiometricState;
};

export const initialAppFeatures: AppFeatures = {
  connectivityState: GraphqlConnectivityStates.UNKNOWN,
  appState: 'unknown',
  isOffline: false,
  kalumFoodToTivraNoticeHasBeenDisplayed: false,
  updateAppModal: false,
  showArchiveFeatureModal: false,
  showRememberFeatureModal: false,
  notificationModal: false,
  notificationsEnabled: false,
  userFeedbackModal: false,
  biometric: {
    isBiometricsSupported: false,
    isBiometricsEnabled: false,
    isBiometricsLoading: true,
    biometricsType: null,
  },
};

export const appFeaturesVar = makeVar(initialAppFeatures);

/** Shallow merge: nested records are replaced as a whole. */
export function setAppFeatures(changes: Partial<AppFeatures>) {
  appFeaturesVar({ ...appFeaturesVar(), ...changes });
}

export function useAppFeatures() {
  return { appFeatures: useReactiveVar(appFeaturesVar), setAppFeatures };
}
