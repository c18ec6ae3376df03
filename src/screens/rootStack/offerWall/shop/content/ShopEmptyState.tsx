import { useLocalization } from '@/core/localization';
import { Icon, Text, View } from '@tivra-uikit';

import { missingTexts } from '../icons';

/** Placeholder for a text that the shop does not provide. */
export function ShopEmptyState() {
  const { i18n } = useLocalization();
  return (
    <View alignItems="center" gap="200" paddingVertical="300">
      <Icon svg={missingTexts} size={64} />
      <Text color="neutralForegroundPowerful" textAlign="center">
        {i18n.t('shop.emptyStateText')}
      </Text>
    </View>
  );
}
