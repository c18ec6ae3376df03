import { readPermission, writePermission } from '@/platform/browser/permissions';
import type { TrackingPermission } from '@/platform/trackingPermission.types';

const getStatus: TrackingPermission['getStatus'] = async () =>
  readPermission('tracking') ?? 'not-determined';

/** The browser answers with its stored permission, else agrees. */
export const trackingPermission: TrackingPermission = {
  getStatus,
  request: async () => {
    if (!readPermission('tracking')) writePermission('tracking', 'authorized');
    return getStatus();
  },
};
