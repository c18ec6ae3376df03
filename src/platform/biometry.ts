import type { Biometry } from './biometry.types';
import { system } from './system';

export const biometry: Biometry = {
  getSupportedType: async () => (system.os === 'ios' ? 'FaceID' : 'Fingerprint'),
};
