import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { useScreenSpacing, View } from '@qirv-uikit';

import { MultiShopCardDetails } from './MultiShopCardDetails';
import { ShopCardDetails } from './ShopCardDetails';

/** What was ordered, and what holds for it. */
export function PurchaseTabDetail({ card }: { card: PurchasedCard }) {
  const { margin } = useScreenSpacing();
  const Details = card.type === CardType.Multi ? MultiShopCardDetails : ShopCardDetails;
  return (
    <View gap="spacing500" paddingTop="spacing100" style={{ paddingHorizontal: margin }}>
      <Details card={card} />
    </View>
  );
}
