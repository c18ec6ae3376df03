import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { AutoHeightImage } from '@/shared/components';
import { Text, View } from '@tivra-uikit';

/** Why a shop can run out of an amount. */
export function SummaryCardHelpModal() {
  const { i18n } = useLocalization();
  return (
    <View gap="200">
      <View gap="50">
        <Text variant="titleLg" role="heading">
          {i18n.t('calculatorByAmount.summaryCard.isLeveled.modal.title')}
        </Text>
        <Text color="neutralForegroundPowerful">
          {i18n.t('calculatorByAmount.summaryCard.isLeveled.modal.subTitle')}
        </Text>
      </View>
      <View alignItems="center">
        <AutoHeightImage source={Assets.SUMMARY_CARD_HELP_MODAL} width={160} />
      </View>
      <Text>{i18n.t('calculatorByAmount.summaryCard.isLeveled.modal.description')}</Text>
    </View>
  );
}
