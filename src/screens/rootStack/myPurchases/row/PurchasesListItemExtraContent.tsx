import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { alarmIcon, clockIcon, Icon, sendIcon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { isGreyedOut, type CardState } from './cardState';
import { getPurchaseStatus } from './purchaseStatus';

const icons = { clock: clockIcon, plane: sendIcon };

export interface PurchasesListItemExtraContentProps {
  card: PurchasedCard;
  state: CardState;
  /** The bank waits for the user to confirm the payment. */
  needsConfirmation: boolean;
}

/** The card's expiry date or status. */
export function PurchasesListItemExtraContent({
  card,
  state,
  needsConfirmation,
}: PurchasesListItemExtraContentProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const status = needsConfirmation
    ? { text: i18n.t('purchases.voucher.paymentToConfirm') }
    : getPurchaseStatus(i18n, card, state);
  if (!status) return null;

  const color =
    isGreyedOut(state) && !needsConfirmation
      ? 'grey600'
      : state.expiresSoon
        ? 'orange800'
        : 'grey800';
  return (
    <View flexDirection="row" alignItems="center" gap="spacing50" marginTop="spacing100">
      <Text
        variant="bodyS1"
        color={color}
        maxFontSizeMultiplier={1.6}
        style={[styles.text, state.isInProgress && !needsConfirmation && styles.inProgress]}
      >
        {status.text}
      </Text>
      {status.icon && <Icon svg={icons[status.icon]} size={14} color={colors.grey800} />}
      {state.expiresSoon && <Icon svg={alarmIcon} size={14} color={colors.orange500} />}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  inProgress: { fontStyle: 'italic' },
});
