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

export const makeOrder = ({
  id = 'a',
  ...changes
}: Partial<Order> & { id?: string } = {}): Order => ({
  purchaseRequest: {
    id,
    shopId: 12,
    walletId: 6,
    articles: [{ code: 'card-30', amount: { value: '30', currency: 'EUR' } }],
  },
  endowment: { id: 6, wallet: { id: 6 } },
  ...changes,
});
