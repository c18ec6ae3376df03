import { anyAmount } from '@/assets/illustrations/anyAmount';
import { cultureCardAmount } from '@/assets/illustrations/cultureCardAmount';
import { giftCardAmount } from '@/assets/illustrations/giftCardAmount';
import type { Distribution } from '@/data/distributions';
import { WalletType } from '@/graphql/schema';

const GIFT_WALLET = 1;
const CULTURE_WALLET = 2;

/** Received amounts name their wallet, shared ones its type, credits neither. */
export function getHeaderPicture(item: Distribution): string {
  const id = 'wallet' in item ? item.wallet?.id : undefined;
  const type = 'walletType' in item ? item.walletType : undefined;
  if (id === GIFT_WALLET || type === WalletType.GiftCard) return giftCardAmount;
  if (id === CULTURE_WALLET || type === WalletType.CultureCard) return cultureCardAmount;
  return anyAmount;
}
