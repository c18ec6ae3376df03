import type { PurchasedCard } from '@/data/purchasedCards';
import { formatMoney } from '@/shared/format';
import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useProductName } from '../useProductName';

export interface PurchasesListItemContentProps {
  card: PurchasedCard;
  isOver: boolean;
}

const oneLine = { numberOfLines: 1, ellipsizeMode: 'tail' } as const;

export function PurchasesListItemContent({ card, isOver }: PurchasesListItemContentProps) {
  const { fontFamily } = useTheme();
  const productName = useProductName(card);
  const color = isOver ? 'grey600' : 'grey800';
  return (
    <>
      <Text
        variant="captionM1"
        color="grey600"
        textTransform="uppercase"
        {...getFontFamily(fontFamily.robotoCondensed, 'bold')}
        {...oneLine}
      >
        {productName}
      </Text>
      <Text
        variant="bodyM1"
        color={color}
        {...getFontFamily(fontFamily.roboto, 'medium')}
        {...oneLine}
      >
        {card.shop?.name}
      </Text>
      <Text variant="headingM" color={color} marginTop="spacing50" {...oneLine}>
        {formatMoney(card.price)}
      </Text>
    </>
  );
}
