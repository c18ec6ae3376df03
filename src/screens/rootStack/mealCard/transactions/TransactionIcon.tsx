import { ListItemLeftIconHighlighted } from '@tivra-uikit';

import { isCredit, type TransactionItem } from './transactionItem';

export function TransactionIcon({ item }: { item: TransactionItem }) {
  const hasComeIn = isCredit(item);
  return (
    <ListItemLeftIconHighlighted
      icon={item.icon}
      radius="circle"
      iconColor={hasComeIn ? 'successForegroundBalanced' : 'neutralForegroundBase'}
      backgroundColor={hasComeIn ? 'successBackgroundWeak' : 'neutralBackgroundWeak'}
    />
  );
}
