import { ListItemLeftIconHighlighted } from '@tivra-uikit';

import { isCredit, type TransactionItem } from './transactionItem';

export function TransactionIcon({ item }: { item: TransactionItem }) {
  const isIncome = isCredit(item);
  return (
    <ListItemLeftIconHighlighted
      icon={item.icon}
      radius="circle"
      iconColor={isIncome ? 'successForegroundBalanced' : 'neutralForegroundBase'}
      backgroundColor={isIncome ? 'successBackgroundWeak' : 'neutralBackgroundWeak'}
    />
  );
}
