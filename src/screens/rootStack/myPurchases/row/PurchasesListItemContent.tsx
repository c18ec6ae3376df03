import type { PurchasedCard } from '@/data/purchasedCards';
import { formatMoney } from '@/shared/format';
import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useProductName } from '../useProductName';

export interface PurchasesListItemContentProps {
  card: PurchasedCard;
  isGreyedOut: boolean;
}

/** One line at the regular text size. The scale is limited, since the image leaves little room. */
const oneLine = { numberOfLines: 1, ellipsizeMode: 'tail', maxFontSizeMultiplier: 1.6 } as const;

export function PurchasesListItemContent({ card, isGreyedOut }: PurchasesListItemContentProps) {
  const { fontFamily } = useTheme();
  const productName = useProductName(card);
  const color = isGreyedOut ? 'grey600' : 'grey800';
  return (
    <>
      <Text
        variant="captionM1"
        color="grey600"
        textTransform="uppercase"
        {...getFontFamily(fontFamily.robotoCondensed, 'bold')}
        {...oneLine}
        maxFontSizeMultiplier={1.3}
      >
        {productName}
      </Text>
      <Text variant="bodyM1" weight="medium" color={color} {...oneLine}>
        {card.shop?.name}
      </Text>
      <Text variant="headingM" color={color} marginTop="spacing50" {...oneLine}>
        {formatMoney(card.price)}
      </Text>
    </>
  );
}
