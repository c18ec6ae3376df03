import type { Shop } from '../catalogue/catalogue.ts';
import { endOfDay, inDays } from '../time.ts';
import type { Address, MultiShopCard, PurchasedCard } from './account.ts';
import { sum, type Item } from './pricing.ts';

type Issue = {
  id: number;
  shop: Shop;
  item: Item;
  orderId: string;
  walletId: number;
  paidByCardCents: number;
  boughtAt: number;
  address: Address;
};

const shippingDays = 2;

/** Creates a card whose codes are derived from its id, so that tests can rely on them. */
export function issueCard({ id, shop, item, address, boughtAt, ...rest }: Issue): PurchasedCard {
  const { sale, validDays } = shop.terms;
  return {
    ...rest,
    id,
    shopId: shop.id,
    articleCode: item.code,
    cents: item.cents,
    boughtAt,
    expiresAt: endOfDay(boughtAt, validDays),
    archived: false,
    codes:
      sale === 'multi' ? null : { primary: articleNumber(id), secondary: lastDigits(id * 7, 4) },
    multiShop: sale === 'multi' ? multiShopCard(id, item.cents, boughtAt, address) : undefined,
  };
}

const multiShopCard = (
  id: number,
  balanceCents: number,
  boughtAt: number,
  address: Address,
): MultiShopCard => ({
  address,
  pin: lastDigits(id * 13, 4),
  publicToken: lastDigits(id * 104_729, 9),
  last4: lastDigits(id * 31, 4),
  shipsAt: inDays(boughtAt, shippingDays),
  wrongPins: 0,
  balanceCents,
  pendingCents: 0,
  transactions: [],
});

const lastDigits = (value: number, length: number) =>
  String(value % 10 ** length).padStart(length, '0');

/** An EAN-13 number with a valid check digit. */
function articleNumber(id: number): string {
  const twelveDigits = `29${lastDigits(id * 7_919, 10)}`;
  const weighted = [...twelveDigits].map(
    (digit, index) => Number(digit) * (index % 2 === 0 ? 1 : 3),
  );
  return `${twelveDigits}${(10 - (sum(weighted) % 10)) % 10}`;
}
