import { readPermission, writePermission } from '@/platform/browser/permissions';
import type { CameraPermission } from '@/platform/cameraPermission.types';

/** The permission that is stored in the browser. Granted if there is none yet. */
export const cameraPermission: CameraPermission = {
  request: async () => {
    if (!readPermission('camera')) writePermission('camera', 'authorized');
    return readPermission('camera') === 'authorized';
  },
};
