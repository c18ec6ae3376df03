import { useEffect, useState } from 'react';

import {
  incrementPurchaseNotViewedCounter,
  resetPurchaseNotViewedCounter,
} from './purchaseCounters';

/** Counts purchases that succeeded while the user was not on the orders screen. */
export function usePurchaseBadge(isSignout: boolean) {
  const [hasUnseenPurchases, setHasUnseenPurchases] = useState(false);
  const [isListFocused, setPurchaseScreenIsFocused] = useState(false);
  const [numberOfPurchaseNotViewed, setNumberOfPurchaseNotViewed] = useState<string | null>(null);
  // Also reset at sign-out: the next user did not make these purchases.
  const shouldReset = isSignout || (isListFocused && hasUnseenPurchases);

  useEffect(() => {
    if (!shouldReset) return undefined;
    resetPurchaseNotViewedCounter().catch((error) =>
      console.warn('The count of unseen purchases could not be reset: ', error),
    );
    return () => setHasUnseenPurchases(false);
  }, [shouldReset]);

  function countUnseenPurchase() {
    if (isListFocused) return;
    setHasUnseenPurchases(true);
    incrementPurchaseNotViewedCounter()
      .then(setNumberOfPurchaseNotViewed)
      .catch((error) => console.warn('increment purchase not viewed counter error', error));
  }

  return {
    isBadgeShown: hasUnseenPurchases && !isListFocused,
    setIsBadgeShown: setHasUnseenPurchases,
    numberOfPurchaseNotViewed,
    setPurchaseScreenIsFocused,
    countUnseenPurchase,
  };
}
