import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { useScreenSpacing, View } from '@qirv-uikit';
import { Card, Text } from '@tivra-uikit';

import { MultiShopCardDetails } from './MultiShopCardDetails';
import { ShopCardDetails } from './ShopCardDetails';

export interface PurchaseTabDetailProps {
  card: PurchasedCard;
  /** The card is archived. */
  consumed: boolean;
  /** Opens the sheet to unarchive the card. */
  handlePress: () => void;
}

/** The order's details and conditions. */
export function PurchaseTabDetail({ card, consumed, handlePress }: PurchaseTabDetailProps) {
  const { margin } = useScreenSpacing();
  return (
    <View gap="spacing500" paddingTop="spacing100" style={{ paddingHorizontal: margin }}>
      {card.type === CardType.Multi ? (
        <MultiShopCardDetails card={card} consumed={consumed} />
      ) : (
        <>
          {consumed && <ArchivedNotice onPress={handlePress} />}
          <ShopCardDetails card={card} />
        </>
      )}
    </View>
  );
}

function ArchivedNotice({ onPress }: { onPress: () => void }) {
  const { i18n } = useLocalization();
  return (
    <Card
      variant="copyCard"
      backgroundColor="grey100"
      contentContainerStyle={styles.row}
      onPress={onPress}
    >
      <Text variant="bodyNormalMd">{i18n.t('purchaseTabDetail.archiveCardLabelTemp')}</Text>
      <Text variant="bodyPlumpMd" color="neutralForegroundPowerful">
        {i18n.t('purchaseTabDetail.unarchiveCardLabel')}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
});
