import { useMutation } from '@apollo/client/react';
import { useCallback } from 'react';

import { Product } from '@/graphql/schema';
import { useDeviceSettings } from '@/platform/locale';

import { formatLocale } from '../localization/LocalizeTools';
import { REGISTER_DEVICE } from './documents';
import { NotificationTools } from './NotificationTools';

/** `registerDevice` changes with the phone's language and time zone: call it again then. */
export function useRegisterDevice() {
  const [register, state] = useMutation(REGISTER_DEVICE, { context: { skipResend: true } });
  const settings = useDeviceSettings();

  const registerDevice = useCallback(async (): Promise<boolean> => {
    const deviceToken = await NotificationTools.getUserFcmToken();
    if (!deviceToken) return false;
    const locale = formatLocale(settings.locales[0]);
    const timezone = settings.timeZone;
    try {
      await register({ variables: { product: Product.Tivra, deviceToken, locale, timezone } });
      return true;
    } catch (error) {
      console.warn('Error registering device for notifications : ', error);
      return false;
    }
  }, [register, settings]);

  return { registerDevice, ...state };
}
