export { AmountCard, type AmountCardProps } from './AmountCard';
export { AmountCardContext } from './AmountCardContext';
export {
  AmountCardDateExpirationLabel,
  type AmountCardDateExpirationLabelProps,
} from './AmountCardDateExpirationLabel';
export {
  AmountCardProgressContent,
  type AmountCardProgressContentProps,
} from './AmountCardProgressContent';
export type { QuickAction } from './AmountCardQuickActions';
