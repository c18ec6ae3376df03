import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';

import { getDefaultAddress } from './getDefaultAddress';
import { cleanPurchase, purchaseHandlerInfosVar, setPurchaseInfos } from './purchaseHandlerInfos';

/** The purchase record, prefilled with the user's address until they enter another one. */
export function usePurchaseInfos() {
  const purchaseInfos = useReactiveVar(purchaseHandlerInfosVar);
  const user = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' }).data?.authenticatedUser;

  useEffect(() => {
    if (!user || purchaseHandlerInfosVar().shippingAddress) return;
    const shippingAddress = getDefaultAddress(user);
    if (shippingAddress) setPurchaseInfos({ shippingAddress });
  }, [user]);

  return { purchaseInfos, setPurchaseInfos, cleanPurchase };
}
