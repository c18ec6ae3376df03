import { useEffect, useEffectEvent } from 'react';

import { initialPurchaseHandlerInfos, purchaseHandlerInfosVar } from '@/data/purchase';

import type { NewPurchaseParams } from './routes';

/**
 * Begins with nothing of an earlier purchase, from wherever this one was opened. Call it before
 * `usePurchaseInfos`, which fills in the user's address.
 */
export function useStartPurchase({ shop, endowment }: NewPurchaseParams) {
  const start = useEffectEvent(() =>
    purchaseHandlerInfosVar({ ...initialPurchaseHandlerInfos, shop, endowment }),
  );
  useEffect(() => {
    start();
  }, []);
}
