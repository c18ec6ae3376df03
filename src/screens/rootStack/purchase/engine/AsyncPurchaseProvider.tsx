import type { ApolloClient } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';

import { CURRENT_USER, useAuth } from '@/core/session';
import { AsyncPurchaseContext } from '@/data/purchase';

import { createPurchaseEngine, type PurchaseEngine } from './createPurchaseEngine';
import { createPurchaseServices } from './createPurchaseServices';
import { readPurchase, removeExpiredPurchases } from './purchaseRecord';
import { showConfirmation } from './purchaseRoutes';
import { usePurchaseBadge } from './usePurchaseBadge';
import { usePurchaseOutcome } from './usePurchaseOutcome';

type AsyncPurchaseProviderProps = {
  /** The signed-in routes can be navigated to. */
  isHomeReady: boolean;
  children: ReactNode;
};

/** Outlives the React tree: Android may recreate the activity while a payment is in flight. */
const engines = new WeakMap<ApolloClient, PurchaseEngine>();

function getEngine(client: ApolloClient): PurchaseEngine {
  const engine = engines.get(client) ?? createPurchaseEngine(createPurchaseServices(client));
  engines.set(client, engine);
  return engine;
}

/** Resumes and shows a purchase that was interrupted by a restart or a sign-out. */
async function resume(engine: PurchaseEngine, userId: string, isCurrent: () => boolean) {
  if (engine.getState().purchase) return;
  const stored = await readPurchase(userId);
  if (!stored || engine.getState().purchase || !isCurrent()) return;
  engine.restore(stored);
  showConfirmation(stored.purchase);
}

/** Owns the purchase in progress, which outlives the screens that started it. */
export function AsyncPurchaseProvider({ isHomeReady, children }: AsyncPurchaseProviderProps) {
  const client = useApolloClient();
  const { isSignout } = useAuth();
  const user = useQuery(CURRENT_USER, { fetchPolicy: 'cache-first', skip: isSignout });
  const userId = isSignout ? undefined : user.data?.authenticatedUser?.id;
  const [engine] = useState(() => getEngine(client));
  const { status, purchase, placed, redirectionUrl } = useSyncExternalStore(
    engine.subscribe,
    engine.getState,
  );
  const isConfirmationFocused = useRef(false);
  const { countUnseenPurchase, ...badge } = usePurchaseBadge(isSignout);
  usePurchaseOutcome(engine, {
    userId,
    isConfirmationFocused: () => isConfirmationFocused.current,
    countUnseenPurchase,
  });

  useEffect(() => removeExpiredPurchases(), []);

  // On unmount, drop the purchase: the recreated activity restores it from storage, like a sign-in.
  useEffect(() => engine.dropPurchase, [engine]);

  useEffect(() => {
    if (isSignout) engine.dropPurchase();
  }, [engine, isSignout]);

  useEffect(() => {
    if (!userId || !isHomeReady) return;
    let isCurrent = true;
    void resume(engine, userId, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [engine, userId, isHomeReady]);

  return (
    <AsyncPurchaseContext
      value={{
        ...badge,
        status,
        purchasesInProgress: purchase !== undefined,
        purchaseInProgressParams: purchase,
        redirectionUrl,
        placedPurchase: placed,
        startPurchase: (order) => engine.start(order, userId),
        check3DSAndUpdate: engine.leaveBankPage,
        confirmPayment: purchase && redirectionUrl ? () => showConfirmation(purchase) : undefined,
        setPurchaseConfirmationScreenIsFocused: (isFocused) => {
          isConfirmationFocused.current = isFocused;
        },
      }}
    >
      {children}
    </AsyncPurchaseContext>
  );
}
