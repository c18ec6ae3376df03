import { localEntries } from '@/platform/browserStorage';
import type { TrackingPermission, TrackingStatus } from '@/platform/trackingPermission.types';

const KEY = 'tivra.permission.tracking';

function readStatus(): TrackingStatus {
  const stored = localEntries.getItem(KEY);
  return stored === 'authorized' || stored === 'denied' ? stored : 'not-determined';
}

/** The browser answers with the entry "tivra.permission.tracking" of its store, else agrees. */
export const trackingPermission: TrackingPermission = {
  getStatus: async () => readStatus(),
  request: async () => {
    if (readStatus() === 'not-determined') localEntries.setItem(KEY, 'authorized');
    return readStatus();
  },
};
