import { useLocalization } from '@/core/localization';
import { formatLiteralDate } from '@/shared/format';
import { ListItem, ListItemContent, ListItemRightText, type ColorName } from '@tivra-uikit';

import { TransactionIcon } from './TransactionIcon';
import { formatEuros, isCredit, isDeclined, type TransactionItem } from './transactionItem';

interface FoodTransactionItemWithIconProps {
  item: TransactionItem;
  onPress: () => void;
}

export function FoodTransactionItemWithIcon({ item, onPress }: FoodTransactionItemWithIconProps) {
  const { i18n } = useLocalization();
  const declined = i18n.t('bottomSheetModalFoodTransaction.transactionDeclinedShort');
  const topUp = item.topupAmount ? formatEuros(item.topupAmount) : undefined;
  return (
    <ListItem
      onPress={onPress}
      leftComponent={<TransactionIcon item={item} />}
      content={
        <ListItemContent
          isMedium
          title={item.label ?? ''}
          titleColor={isDeclined(item) ? 'neutralForegroundPowerful' : 'neutralForegroundBase'}
          description={formatLiteralDate(item.date, false, false, false, true) ?? undefined}
        />
      }
      rightComponent={
        <ListItemRightText
          neverTruncate
          content={item.transactionAmount}
          aria-label={isDeclined(item) ? `${item.transactionAmount}, ${declined}` : undefined}
          secondaryContent={
            topUp && i18n.t('foodTransactionScreen.topupAmountLabel', { value: topUp })
          }
          color={amountColor(item)}
          textDecorationLine={isDeclined(item) ? 'line-through' : 'none'}
        />
      }
    />
  );
}

function amountColor(item: TransactionItem): ColorName {
  if (isDeclined(item)) return 'neutralForegroundPowerful';
  return isCredit(item) ? 'green600' : 'neutralForegroundBase';
}
