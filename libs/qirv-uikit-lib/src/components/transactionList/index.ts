export type { Transaction, TransactionWithIcon } from './transaction';
export { TransactionItem, type TransactionItemProps } from './TransactionItem';
export {
  TransactionItemWithIcon,
  type TransactionItemWithIconProps,
} from './TransactionItemWithIcon';
export { TransactionList, type TransactionListProps } from './TransactionList';
