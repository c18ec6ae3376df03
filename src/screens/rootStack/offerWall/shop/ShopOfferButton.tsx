import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import type { ShopDetail } from '@/data/shops';
import { usePageFooter } from '@/shared/hooks';
import { Button, useTheme, View } from '@tivra-uikit';

export interface ShopOfferButtonProps {
  shop: ShopDetail | undefined;
  onPress: () => void;
}

function getLabelKey(shop: ShopDetail | undefined) {
  if (shop?.metaData?.noStock?.extUrl) return 'shop.seeOfferButton';
  return shop?.purchaseMode === 'AMOUNT' ? 'shop.createGiftCardButton' : 'shop.quantityButton';
}

/** Overlays the bottom of the page. */
export function ShopOfferButton({ shop, onPress }: ShopOfferButtonProps) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={usePageFooter()}
      position="absolute"
      bottom={0}
      left={0}
      right={0}
      paddingTop="150"
      paddingHorizontal="200"
      backgroundColor="neutralBackgroundBase"
      style={{ paddingBottom: Math.max(bottom, spacing['200']) }}
    >
      <Button
        testID="tivra-shop-offer-button"
        label={i18n.t(getLabelKey(shop))}
        onPress={onPress}
      />
    </View>
  );
}
