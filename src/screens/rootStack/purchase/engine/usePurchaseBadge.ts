import { useEffect, useState } from 'react';

import {
  incrementPurchaseNotViewedCounter,
  resetPurchaseNotViewedCounter,
} from './purchaseCounters';

/** Counts the purchases that have arrived while the user was not looking at the list of them. */
export function usePurchaseBadge() {
  const [isBadgeWanted, setIsBadgeShown] = useState(false);
  const [isListFocused, setPurchaseScreenIsFocused] = useState(false);
  const [numberOfPurchaseNotViewed, setNumberOfPurchaseNotViewed] = useState<string | null>(null);
  const isSeen = isListFocused && isBadgeWanted;

  useEffect(() => {
    if (!isSeen) return undefined;
    resetPurchaseNotViewedCounter().catch((error) =>
      console.warn('reset purchase not viewed counter error', error),
    );
    return () => setIsBadgeShown(false);
  }, [isSeen]);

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
