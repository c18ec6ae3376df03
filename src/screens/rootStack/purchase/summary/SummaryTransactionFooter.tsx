import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { Button, Text, useTheme, View } from '@tivra-uikit';

interface SummaryTransactionFooterProps {
  fromBalance: boolean;
  onSubmit: () => void;
  isBusy: boolean;
  /** Another order is in progress and blocks this one. */
  isOtherOrderInProgress: boolean;
}

/** The button to pay or continue. If another order blocks it, explains that above. */
export function SummaryTransactionFooter({
  fromBalance,
  onSubmit,
  isBusy,
  isOtherOrderInProgress,
}: SummaryTransactionFooterProps) {
  const { i18n } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const { isOffline } = useAppFeatures().appFeatures;
  const texts = 'purchaseErrorScreen.purchaseInProgress';
  const blockedReason = isOtherOrderInProgress
    ? `${i18n.t(`${texts}.title`)}. ${i18n.t(`${texts}.content`)}`
    : undefined;

  return (
    <View gap="200" paddingTop="200" style={{ marginBottom: bottom + spacing['150'] }}>
      {blockedReason && (
        <Text variant="bodyNormalSm" color="errorForegroundPowerful" role="alert">
          {blockedReason}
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
        isLoading={isBusy}
        disabled={isBusy || isOffline || blockedReason !== undefined}
        onPress={onSubmit}
      />
    </View>
  );
}
