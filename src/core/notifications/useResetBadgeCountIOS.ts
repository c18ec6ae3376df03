import { useMutation } from '@apollo/client/react';

import { Product } from '@/graphql/schema';

import { RESET_BADGE_COUNT_IOS } from './documents';
import { NotificationTools } from './NotificationTools';

/** Resets the badge count that the gateway keeps for each iPhone. */
export function useResetBadgeCountIOS() {
  const [reset, state] = useMutation(RESET_BADGE_COUNT_IOS, { context: { skipResend: true } });

  const resetBadgeCountIOS = async (): Promise<boolean> => {
    if (!(await NotificationTools.getUserFcmToken())) return false;
    try {
      await reset({ variables: { product: Product.Tivra } });
      return true;
    } catch (error) {
      console.warn('Error resetting the badge count : ', error);
      return false;
    }
  };

  return { resetBadgeCountIOS, ...state };
}
