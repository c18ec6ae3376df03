import { useEffect } from 'react';

import { biometry } from '@/platform/biometry';

import { setAppFeatures } from '../state';

/** Finds out which biometric sign-in the phone offers. */
export function AppSecurityManager() {
  useEffect(() => {
    void biometry.getSupportedType().then((biometricsType) =>
      setAppFeatures({
        biometric: {
          biometricsType,
          isBiometricsEnabled: false,
          isBiometricsLoading: false,
          isBiometricsSupported: biometricsType !== null,
        },
      }),
    );
  }, []);
  return null;
}
