import type { PurchasedCard } from '@/data/purchasedCards';
import type { I18n } from '@/i18n';
import { formatGiftAddress } from '@/shared/format';

/** The shipping address, with the country's name instead of its code. */
export function getCardAddress(i18n: I18n, { shippingAddress }: PurchasedCard): string {
  const code = shippingAddress?.country ?? '';
  const country = i18n.find('common.countriesISO3', code) ?? code;
  return formatGiftAddress(shippingAddress && { ...shippingAddress, country });
}
