import { Pressable, StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import { formatMoney, type Money } from '@/shared/format';
import { questionIcon } from '@qirv-uikit';
import { Icon, Text, useRowWrap, View } from '@tivra-uikit';

interface PaymentDetailsItemProps {
  label?: string;
  amount?: Money;
  fees?: boolean;
  /** The user does not have to pay the fees: shows them struck through. */
  freeFees?: boolean;
  feesPressable?: () => void;
  freeFeesPressable?: () => void;
  minusDisplay?: boolean;
}

/** One line of a bill. */
export function PaymentDetailsItem({
  label,
  amount,
  fees = false,
  freeFees = false,
  feesPressable,
  freeFeesPressable,
  minusDisplay = false,
}: PaymentDetailsItemProps) {
  const { i18n } = useLocalization();
  const shownAmount = `${minusDisplay ? '-' : ''}${formatMoney(amount) ?? ''}`;
  return (
    <View
      flexDirection="row"
      flexWrap={useRowWrap()}
      alignItems="baseline"
      justifyContent="space-between"
      columnGap="200"
    >
      <Pressable
        style={styles.label}
        disabled={!feesPressable}
        role={feesPressable && 'button'}
        onPress={feesPressable}
      >
        {label && <Text color="neutralForegroundPowerful">{label}</Text>}
        {fees && (
          <Text variant="bodyNormalSm" textDecorationLine="underline">
            {i18n.t('summaryTransactionScreen.cardItem.whyFees')}
          </Text>
        )}
      </Pressable>
      {freeFees && amount ? (
        <Pressable role="button" style={styles.free} onPress={freeFeesPressable}>
          <View flexDirection="row" alignItems="center" gap="50">
            <Icon svg={questionIcon} size={24} color="neutralForegroundPowerful" />
            <Text variant="bodyPlumpMd">
              {i18n.t('summaryTransactionScreen.cardItem.freeFees')}
            </Text>
          </View>
          <Text variant="bodyNormalSm" color="neutralForegroundPowerful" style={styles.struck}>
            {shownAmount}
          </Text>
        </Pressable>
      ) : (
        <Text variant="bodyPlumpMd" style={styles.amount}>
          {shownAmount}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  free: { alignItems: 'flex-end', marginLeft: 'auto' },
  struck: { textDecorationLine: 'line-through' },
  amount: { fontVariant: ['tabular-nums'], marginLeft: 'auto' },
});
