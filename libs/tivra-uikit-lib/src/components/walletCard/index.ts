export type { CoverPicture } from './CoverPicture';
export { WalletCard, type WalletCardProps } from './WalletCard';
export { WalletCardContent, type WalletCardContentProps } from './WalletCardContent';
export {
  WalletCardContentDefault,
  type WalletCardContentDefaultProps,
} from './WalletCardContentDefault';
export {
  WalletCardContentForFoodWithProgress,
  type WalletCardContentForFoodWithProgressProps,
} from './WalletCardContentForFoodWithProgress';
