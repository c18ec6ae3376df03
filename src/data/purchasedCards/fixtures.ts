import type { PurchasedCard } from './documents';

type Shop = NonNullable<PurchasedCard['shop']>;

export const makePurchasedCard = (changes: Partial<PurchasedCard> = {}): PurchasedCard => ({
  id: '1',
  type: 'VOUCHER',
  price: { value: '30', currency: 'EUR' },
  ...changes,
});

export const makeCardShop = (changes: Partial<Shop> = {}): Shop => ({
  id: 1,
  name: 'Bakery',
  helpUrl: null,
  pictureOfferwallDesktopUrl: null,
  pictureBlockMobileUrl: null,
  voucherMobileAppEnabled: null,
  conditionAttributes: null,
  url: null,
  conditions: null,
  ...changes,
});
