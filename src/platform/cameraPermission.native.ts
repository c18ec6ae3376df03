import { requestCameraPermissionsAsync } from 'expo-image-picker';

import type { CameraPermission } from '@/platform/cameraPermission.types';

export const cameraPermission: CameraPermission = {
  request: async () => (await requestCameraPermissionsAsync()).granted,
};
