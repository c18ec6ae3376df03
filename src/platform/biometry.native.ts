import {
  AuthenticationType,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

import type { Biometry, BiometryType } from '@/platform/biometry.types';
import { system } from '@/platform/system';

const typesByOs: Record<typeof system.os, [AuthenticationType, BiometryType][]> = {
  ios: [
    [AuthenticationType.FACIAL_RECOGNITION, 'FaceID'],
    [AuthenticationType.FINGERPRINT, 'TouchID'],
  ],
  android: [
    [AuthenticationType.FINGERPRINT, 'Fingerprint'],
    [AuthenticationType.FACIAL_RECOGNITION, 'Face'],
    [AuthenticationType.IRIS, 'Iris'],
  ],
};

export const biometry: Biometry = {
  getSupportedType: async () => {
    if (!(await isEnrolledAsync())) return null;
    const supported = await supportedAuthenticationTypesAsync();
    return typesByOs[system.os].find(([type]) => supported.includes(type))?.[1] ?? null;
  },
};
