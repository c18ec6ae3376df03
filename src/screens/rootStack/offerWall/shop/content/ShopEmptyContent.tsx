import { SvgXml } from 'react-native-svg';

import { emptyShop } from '@/assets/illustrations/emptyShop';
import { useLocalization } from '@/core/localization';
import { Text, View } from '@tivra-uikit';

/** Shown if the shop has neither conditions nor a description. */
export function ShopEmptyContent() {
  const { i18n } = useLocalization();
  return (
    <View flexGrow={1} alignItems="center" justifyContent="center" gap="100">
      <View
        width={64}
        height={64}
        marginBottom="100"
        alignItems="center"
        justifyContent="center"
        borderRadius="circle"
        backgroundColor="neutralBackgroundWeak"
      >
        <SvgXml xml={emptyShop} width={48} height={48} />
      </View>
      <Text variant="titleSm" role="heading" textAlign="center">
        {i18n.t('shop.shopContent.emptyState.title')}
      </Text>
      <Text color="neutralForegroundPowerful" textAlign="center">
        {i18n.t('shop.shopContent.emptyState.description')}
      </Text>
    </View>
  );
}
