import { useMutation } from '@apollo/client/react';

import { Product } from '@/graphql/schema';

import { UNREGISTER_DEVICE } from './documents';
import { NotificationTools } from './NotificationTools';

export function useUnregisterDevice() {
  const [unregister, state] = useMutation(UNREGISTER_DEVICE, { context: { skipResend: true } });

  const unregisterDevice = async (): Promise<boolean> => {
    const deviceToken = await NotificationTools.getUserFcmToken();
    if (!deviceToken) return false;
    try {
      await unregister({ variables: { product: Product.Tivra, deviceToken } });
      return true;
    } catch (error) {
      console.warn('Error unregistering device for notifications : ', error);
      return false;
    }
  };

  return { unregisterDevice, ...state };
}
