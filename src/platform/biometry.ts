import type { Biometry } from '@/platform/biometry.types';
import { system } from '@/platform/system';

export const biometry: Biometry = {
  getSupportedType: async () => (system.os === 'ios' ? 'FaceID' : 'Fingerprint'),
};
