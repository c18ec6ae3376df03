/** The biometrics by which the phone recognises its owner. */
export type BiometryType = 'FaceID' | 'TouchID' | 'Face' | 'Fingerprint' | 'Iris';

export type Biometry = { getSupportedType: () => Promise<BiometryType | null> };
