import { readPermission, writePermission } from '@/platform/browser/permissions';
import type { TrackingPermission } from '@/platform/trackingPermission.types';

const getStatus: TrackingPermission['getStatus'] = async () =>
  readPermission('tracking') ?? 'not-determined';

/** The permission that is stored in the browser. Granted if there is none yet. */
export const trackingPermission: TrackingPermission = {
  getStatus,
  request: async () => {
    if (!readPermission('tracking')) writePermission('tracking', 'authorized');
    return getStatus();
  },
};
