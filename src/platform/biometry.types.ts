/** What the phone recognises its owner by, or null without such a part. */
export type BiometryType = 'FaceID' | 'TouchID' | 'Face' | 'Fingerprint' | 'Iris';

export type Biometry = { getSupportedType: () => Promise<BiometryType | null> };
