import { useLocalization } from '@/core/localization';
import { Text, View } from '@tivra-uikit';

/** What the wallet does not cover. */
export function SummaryTotal({ amount }: { amount?: string }) {
  const { i18n } = useLocalization();
  return (
    <View
      flexDirection="row"
      justifyContent="space-between"
      alignItems="center"
      gap="200"
      paddingTop="200"
    >
      <View flexShrink={1}>
        <Text variant="bodyPlumpMd">
          {i18n.t('summaryTransactionScreen.summaryTransactionFooter.totalToBePaid')}
        </Text>
        <Text variant="captionMd" color="neutralForegroundPowerful" fontStyle="italic">
          {i18n.t('summaryTransactionScreen.summaryTransactionFooter.tva')}
        </Text>
      </View>
      <Text variant="headingLg" testID="tivra-summary-total">
        {amount}
      </Text>
    </View>
  );
}
