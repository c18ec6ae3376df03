import { isActivated, isCancellable, type PurchasedCard } from '@/data/purchasedCards';
import { useScreenSpacing, View } from '@qirv-uikit';

import { CancelShipping } from './CancelShipping';
import { PurchaseTabMyCardActive } from './PurchaseTabMyCardActive';
import { PurchaseTabMyCardNotActive } from './PurchaseTabMyCardNotActive';

/** The physical card: its shipping status or, once activated, its balance and actions. */
export function PurchaseTabMyCard({ card }: { card: PurchasedCard }) {
  const { margin } = useScreenSpacing();
  return (
    <View gap="spacing500">
      {isActivated(card) ? (
        <PurchaseTabMyCardActive card={card} />
      ) : (
        <PurchaseTabMyCardNotActive card={card} />
      )}
      {isCancellable(card) && (
        <View style={{ marginHorizontal: margin }}>
          <CancelShipping card={card} />
        </View>
      )}
    </View>
  );
}
