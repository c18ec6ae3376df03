import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
  type PermissionResponse,
} from 'expo-tracking-transparency';

import type { TrackingPermission, TrackingStatus } from '@/platform/trackingPermission.types';

const statuses: Record<PermissionResponse['status'], TrackingStatus> = {
  granted: 'authorized',
  denied: 'denied',
  undetermined: 'not-determined',
};

export const trackingPermission: TrackingPermission = {
  getStatus: async () => statuses[(await getTrackingPermissionsAsync()).status],
  request: async () => statuses[(await requestTrackingPermissionsAsync()).status],
};
