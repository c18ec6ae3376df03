import type { Endowment } from '../wallets';
import type { ProposalResult } from './documents';
import type { Order } from './order';

type Article = ProposalResult['articles'][number];
type ShopFee = NonNullable<ProposalResult['shopFee']>;

export const makeArticle = (changes: Partial<Article> = {}): Article => ({
  code: 'card-30',
  facialPrice: { value: '30', currency: 'EUR' },
  discountRatio: null,
  discountAmount: null,
  unitPrice: null,
  ...changes,
});

export const makeFee = (value: string, changes: Partial<ShopFee> = {}): ShopFee => ({
  type: 'SERVICE_FEES',
  amount: { value, currency: 'EUR' },
  freeForBeneficiary: false,
  shippingMode: null,
  billingMode: null,
  ...changes,
});

/** 30 euros of a wallet that holds 50. */
export const makeProposal = (changes: Partial<ProposalResult> = {}): ProposalResult => ({
  articles: [makeArticle()],
  cardCombinationType: 'EQUAL',
  shopFee: null,
  totalAmount: { value: '30', currency: 'EUR' },
  totalDiscountAmount: null,
  totalEndowment: { value: '50', currency: 'EUR' },
  upsellAmount: { value: '0', currency: 'EUR' },
  totalFacialAmount: null,
  totalFeesAmount: null,
  totalFundedAmount: null,
  upsellPossible: false,
  canSaveCreditCard: false,
  ...changes,
});

/** A wallet of 50 euros. */
export const makeEndowment = (): Endowment => ({
  id: 6,
  nextExpirationDate: null,
  remainingAmount: { value: '50', currency: 'EUR' },
  wallet: {
    id: 60,
    type: 'GIFT_CARD',
    priority: null,
    disabledWhenNoBalance: false,
    distributionAvailable: true,
    acceptFunding: false,
    names: [],
    descriptions: [],
  },
});

export const makeOrder = ({
  id = 'a',
  ...changes
}: Partial<Order> & { id?: string } = {}): Order => ({
  purchaseRequest: {
    id,
    shopId: 12,
    walletId: 60,
    articles: [{ code: 'card-30', amount: { value: '30', currency: 'EUR' } }],
  },
  endowment: makeEndowment(),
  ...changes,
});
