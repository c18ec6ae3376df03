import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { Text, useScreenSpacing, View } from '@qirv-uikit';

import { DisplayVoucher } from './DisplayVoucher';

/** How to use the card in a shop. */
export function PurchaseTabInShop({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  return (
    <View backgroundColor="white" style={{ paddingHorizontal: margin }}>
      <DisplayVoucher key={card.codes?.primary} card={card} />
      <Text role="heading" color="grey800" marginTop="spacing400" weight="bold">
        {i18n.t('purchaseTabInShop.title')}
      </Text>
      <Text variant="bodyM1" color="grey800" marginTop="spacing100">
        {i18n.t('purchaseTabInShop.descriptionFirst')}
      </Text>
      <Text variant="bodyM1" color="grey800" marginTop="spacing100">
        {i18n.t('purchaseTabInShop.descriptionSecond')}
      </Text>
    </View>
  );
}
