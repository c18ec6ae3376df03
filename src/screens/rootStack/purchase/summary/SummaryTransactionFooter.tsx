import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import { purchaseSteps, type ProposalResult } from '@/data/purchase';
import { formatMoney } from '@/shared/format';
import { Button } from '@tivra-uikit/components/button';
import { Text, View } from '@tivra-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';

interface SummaryTransactionFooterProps {
  fromBalance: boolean;
  totalToBePaid?: string;
  onSubmit: () => void;
  proposal: ProposalResult | undefined;
}

/** What is still to be paid, and the way to pay it. */
export function SummaryTransactionFooter({
  fromBalance,
  totalToBePaid,
  onSubmit,
  proposal,
}: SummaryTransactionFooterProps) {
  const { i18n } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const { isOffline } = useAppFeatures().appFeatures;
  const isPayable = fromBalance || purchaseSteps.bankCard;

  return (
    <View gap="200" paddingTop="200" style={{ marginBottom: bottom + spacing['150'] }}>
      <View flexDirection="row" justifyContent="space-between" alignItems="center" gap="200">
        <View flexShrink={1}>
          <Text variant="bodyPlumpMd">
            {i18n.t('summaryTransactionScreen.summaryTransactionFooter.totalToBePaid')}
          </Text>
          <Text variant="captionMd" color="neutralForegroundBalanced" fontStyle="italic">
            {i18n.t('summaryTransactionScreen.summaryTransactionFooter.tva')}
          </Text>
        </View>
        <Text variant="headingLg" testID="tivra-summary-total">
          {totalToBePaid}
        </Text>
      </View>
      {!isPayable && (
        <Text variant="bodyNormalSm" color="errorForegroundPowerful" role="alert">
          {i18n.t('calculatorByAmount.summaryCard.error.upsell.description', {
            amount: formatMoney(proposal?.totalEndowment) ?? '',
          })}
        </Text>
      )}
      <Button
        variant="interactivePrimaryMedium"
        testID="tivra-summary-submit"
        label={i18n.t(
          fromBalance
            ? 'summaryTransactionScreen.finalizeButton'
            : 'summaryTransactionScreen.creditCardButton',
        )}
        disabled={isOffline || !isPayable}
        onPress={onSubmit}
      />
    </View>
  );
}
