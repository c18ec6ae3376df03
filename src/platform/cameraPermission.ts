import { readPermission, writePermission } from '@/platform/browser/permissions';
import type { CameraPermission } from '@/platform/cameraPermission.types';

/** The browser answers with its stored permission, else agrees. */
export const cameraPermission: CameraPermission = {
  request: async () => {
    if (!readPermission('camera')) writePermission('camera', 'authorized');
    return readPermission('camera') === 'authorized';
  },
};
