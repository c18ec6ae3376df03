import { useEffect, useState } from 'react';

import {
  incrementPurchaseNotViewedCounter,
  resetPurchaseNotViewedCounter,
} from './purchaseCounters';

/** Counts purchases that succeeded while the user was not on the orders screen. */
export function usePurchaseBadge(isSignout: boolean) {
  const [isBadgeWanted, setIsBadgeShown] = useState(false);
  const [isListFocused, setPurchaseScreenIsFocused] = useState(false);
  const [numberOfPurchaseNotViewed, setNumberOfPurchaseNotViewed] = useState<string | null>(null);
  // Also reset at sign-out: the next user did not make these purchases.
  const isOver = isSignout || (isListFocused && isBadgeWanted);

  useEffect(() => {
    if (!isOver) return undefined;
    resetPurchaseNotViewedCounter().catch((error) =>
      console.warn('reset purchase not viewed counter error', error),
    );
    return () => setIsBadgeShown(false);
  }, [isOver]);

  function countUnseenPurchase() {
    if (isListFocused) return;
    setIsBadgeShown(true);
    incrementPurchaseNotViewedCounter()
      .then(setNumberOfPurchaseNotViewed)
      .catch((error) => console.warn('increment purchase not viewed counter error', error));
  }

  return {
    isBadgeShown: isBadgeWanted && !isListFocused,
    setIsBadgeShown,
    numberOfPurchaseNotViewed,
    setPurchaseScreenIsFocused,
    countUnseenPurchase,
  };
}
