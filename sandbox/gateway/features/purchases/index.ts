import { walletById } from '../../catalogue/wallets.ts';
import { gatewayError, type Context } from '../../context.ts';
import type { Commands, Feature } from '../../feature.ts';
import { balanceOf, findWalletId, type Address } from '../../ledger/account.ts';
import {
  findOffer,
  placeOrder,
  priceFor,
  settleOrders,
  type OrderRequest,
} from '../../ledger/orders.ts';
import { payByCard } from '../../ledger/payments.ts';
import { combine, type Combination, type Item, type Price } from '../../ledger/pricing.ts';
import { toCents, toMoney, type Money } from '../../money.ts';
import { inLanguage, type Texts } from '../../texts.ts';

type ProposalRequest = {
  shopId: number;
  walletId: number;
  amount?: Money | null;
  articles?: { code: string; quantity: number }[] | null;
};

type PurchaseRequest = {
  id: string;
  shopId: number;
  walletId: number;
  articles?: { code: string; amount: Money }[] | null;
  shippingAddress?: Address | null;
};

type PaymentRequest = {
  proposal: PurchaseRequest;
  hostUrl: string;
  returnPath: string;
  creditCardId?: number | null;
  token?: string | null;
  saveCreditCard?: boolean | null;
};

const proposalErrors = {
  closed: [
    ['Enseigne indisponible', 'Shop unavailable', 'Winkel niet beschikbaar'],
    [
      'Cette enseigne ne vend pas d’e-cartes pour le moment.',
      'This shop sells no e-cards at the moment.',
      'Deze winkel verkoopt momenteel geen e-kaarten.',
    ],
  ],
  outOfBounds: [
    ['Montant impossible', 'Amount not possible', 'Bedrag niet mogelijk'],
    [
      'Cette enseigne n’émet pas d’e-carte de ce montant.',
      'This shop issues no e-card of this amount.',
      'Deze winkel geeft geen e-kaart van dit bedrag uit.',
    ],
  ],
  outOfStock: [
    ['Victime de son succès', 'Sold out', 'Uitverkocht'],
    [
      'Il n’en reste plus assez. Essayez une autre quantité.',
      'There are not enough left. Try another quantity.',
      'Er zijn er niet genoeg over. Probeer een ander aantal.',
    ],
  ],
} satisfies Record<string, [title: Texts, content: Texts]>;

const queries = {
  proposals: (_root: unknown, { request }: { request: ProposalRequest }, context: Context) => {
    const { account, language, ledger } = context;
    const walletId = findWalletId(account, request.walletId);
    const wallet = walletById(walletId);
    const offer = findOffer(ledger, walletId, request.shopId);
    if (!wallet || !offer || !account.walletIds.includes(wallet.id)) {
      throw gatewayError('NOT_FOUND', 'This wallet does not offer this shop.');
    }
    const respondWith = ([title, content]: readonly [Texts, Texts]) => ({
      error: { title: inLanguage(title, language), content: inLanguage(content, language) },
      proposals: [],
    });
    if (offer.shop.soldOut !== 'IN_STOCK') return respondWith(proposalErrors.closed);

    const { articles, maxCents, minCents } = offer.shop.terms;
    const cents = request.articles ? undefined : centsOf(request.amount);
    if (cents !== undefined && (cents < minCents || cents > maxCents)) {
      return respondWith(proposalErrors.outOfBounds);
    }
    const combinations =
      cents === undefined
        ? combineArticles(request.articles ?? [], context, articles)
        : combine(offer.shop, cents, ledger.stocks);
    if (combinations.length === 0) return respondWith(proposalErrors.outOfStock);

    const balance = balanceOf(account, wallet.id, ledger.now()) ?? 0;
    return {
      error: null,
      proposals: combinations.map((combination) =>
        serveProposal(combination, priceFor(ledger, account, wallet.id, offer, combination.items), {
          balance,
          canPayByCard: wallet.acceptFunding,
          fee: offer.shop.terms.fee,
        }),
      ),
    };
  },

  purchaseStatus: (_root: unknown, { cartUuid }: { cartUuid: string }, context: Context) => {
    const order = context.ledger.orders.get(cartUuid);
    if (!order || order.personId !== context.person.id) return { status: 'UNKNOWN', error: null };
    return { status: order.status, error: order.status === 'PENDING' ? null : order.error };
  },

  giftConfiguration: () => ({
    checkoutPublicKey: 'pk_sandbox_tivra',
    sharing: { minimumAmount: toMoney(100), maximumAmount: toMoney(15_000) },
    shippingCountriesIso3: 'FRA BEL LUX MCO CHE AND DEU ESP ITA NLD'.split(' '),
  }),
};

const centsOf = (amount: Money | null | undefined): number => {
  const cents = toCents(amount);
  if (!cents) throw gatewayError('BAD_REQUEST', 'The amount must be a positive number of euros.');
  return cents;
};

function combineArticles(
  requested: { code: string; quantity: number }[],
  { ledger }: Context,
  articles: { code: string; cents: number }[],
): Combination[] {
  const items: Item[] = [];
  for (const { code, quantity } of requested) {
    const article = articles.find((article) => article.code === code);
    if (!article) throw gatewayError('BAD_REQUEST', `The shop does not sell ${code}.`);
    if (quantity > (ledger.stocks.get(code) ?? 0)) return [];
    for (let count = 0; count < quantity; count += 1) items.push({ code, cents: article.cents });
  }
  return items.length > 0 ? [{ type: 'EQUAL', items }] : [];
}

type PaymentTerms = {
  balance: number;
  canPayByCard: boolean;
  fee?: { type: string; cents: number; free?: boolean };
};

const serveProposal = (
  { type }: Combination,
  price: Price,
  { balance, canPayByCard, fee }: PaymentTerms,
) => ({
  cardCombinationType: type,
  articles: price.items.map(({ code, cents, discountCents }) => ({
    code,
    facialPrice: toMoney(cents),
    discountRatio: price.discountRatio,
    discountAmount: toMoney(discountCents),
    unitPrice: toMoney(cents - discountCents),
  })),
  shopFee: fee
    ? {
        type: fee.type,
        amount: toMoney(fee.cents),
        freeForBeneficiary: fee.free ?? false,
        shippingMode: fee.type === 'SHIPPING_FEES' ? 'TRACKED' : null,
        billingMode: fee.free ? 'ORGANIZATION' : 'BENEFICIARY',
      }
    : null,
  totalAmount: toMoney(price.totalCents),
  totalDiscountAmount: toMoney(price.discountCents),
  totalEndowment: toMoney(balance),
  upsellAmount: toMoney(Math.max(0, price.totalCents - balance)),
  totalFacialAmount: toMoney(price.faceCents),
  totalFeesAmount: toMoney(price.feeCents),
  totalFundedAmount: toMoney(price.grantedCents),
  upsellPossible: canPayByCard,
  canSaveCreditCard: canPayByCard,
});

const mutations = {
  proposalPurchase: (
    _root: unknown,
    { request }: { request: PurchaseRequest },
    context: Context,
  ) => {
    const order = placeOrder(context.ledger, context.account, orderOf(request, context), 'wallet');
    return order.status === 'FAILURE' && order.error
      ? { __typename: 'GiftError', code: String(order.error.code), message: order.error.message }
      : { __typename: 'PurchaseResponse', cartUuid: order.id };
  },

  beneficiaryPayment: (
    _root: unknown,
    { request }: { request: PaymentRequest },
    context: Context,
  ) => {
    const { account, baseUrl, ledger } = context;
    const result = payByCard(ledger, account, orderOf(request.proposal, context), {
      savedCardId: request.creditCardId ?? undefined,
      token: request.token ?? undefined,
      save: request.saveCreditCard ?? false,
      hostUrl: request.hostUrl,
      returnPath: request.returnPath,
      payUrl: (paymentId) => `${baseUrl}/pay/${encodeURIComponent(paymentId)}`,
    });
    if (!('refusal' in result)) return result;
    const { code, message } = result.refusal;
    throw gatewayError('FAILED_PRECONDITION', message, { debugInfo: { code } });
  },

  deleteBankingCards: (
    _root: unknown,
    { bankingCardIds }: { bankingCardIds: number[] },
    { account }: Context,
  ) => {
    const deleted = account.bankingCards.filter(({ id }) => bankingCardIds.includes(id));
    account.bankingCards = account.bankingCards.filter((card) => !deleted.includes(card));
    return deleted.map(({ id }) => id);
  },
};

function orderOf(request: PurchaseRequest, { account, ledger, person }: Context): OrderRequest {
  const existing = ledger.orders.get(request.id);
  if (existing && existing.personId !== person.id) {
    throw gatewayError('PERMISSION_DENIED', 'This order belongs to someone else.');
  }
  return {
    id: request.id,
    shopId: request.shopId,
    walletId: findWalletId(account, request.walletId),
    items: (request.articles ?? []).map(({ code, amount }) => ({ code, cents: centsOf(amount) })),
    address: request.shippingAddress ?? {},
  };
}

const commands: Commands = {
  /** Every order that was received, including refused ones. */
  orders: (ledger) => {
    settleOrders(ledger);
    return [...ledger.orders.values()].map(
      ({
        id,
        personId,
        walletId,
        shopId,
        status,
        error,
        walletCents,
        cardCents,
        placedAt,
        address,
      }) => ({
        id,
        person: personId,
        walletId,
        shopId,
        status,
        errorCode: status === 'PENDING' ? undefined : error?.code,
        walletCents,
        cardCents,
        placedAt,
        city: address.city,
      }),
    );
  },

  /** Sets whether the next order `fails`, with which `code`, and its `durationMs`. */
  'next-order': (ledger, { fails, durationMs, code }) => {
    ledger.nextOrders.push({
      fails: typeof fails === 'boolean' ? fails : undefined,
      durationMs: typeof durationMs === 'number' ? durationMs : undefined,
      code: typeof code === 'number' ? code : undefined,
    });
  },
};

export const purchases: Feature = {
  commands,
  resolvers: { Query: queries, Mutation: mutations },
};
