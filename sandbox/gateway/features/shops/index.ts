/*
 * Serves the shop part of the GraphQL schema from the ledger and the account that the request
 * context carries. A wallet's detail is built from the offers its catalogue holds: the resolver
 * fetches them once, and its lazy fields derive categories, suggestions, sorted pages, banners and
 * grants from that same list. Shops and grants are handed on as plain objects, and the `Shop`
 * resolvers add what depends on language or remaining stock. Wallet ids and endowment ids can
 * differ, so incoming ids are translated first and outgoing ones last.
 */
import { randomUUID } from 'node:crypto';

import { categoriesOf, type Offer, type Shop } from '../../catalogue/catalogue.ts';
import { writeConditions } from '../../catalogue/shopTexts.ts';
import { walletById, walletIds } from '../../catalogue/wallets.ts';
import { gatewayError, pageOf, type Context, type Page } from '../../context.ts';
import type { Feature } from '../../feature.ts';
import { balanceOf, endowmentIdOf, findWalletId, spendable } from '../../ledger/account.ts';
import type { Grant } from '../../ledger/pricing.ts';
import { toMoney } from '../../money.ts';
import { organizationById } from '../../organizations.ts';
import { translate, type Language } from '../../texts.ts';
import { toIsoDate, toIsoTime } from '../../time.ts';

/**
 * These are the sortings offered to clients. `SMALLEST_AMOUNT` is accepted in a filter too, but it
 * is not in the served list.
 */
const sortings = ['RELEVANCE', 'ALPHABETICAL', 'REVERSE_ALPHABETICAL', 'DISCOUNT_RATE'] as const;
type Sorting = (typeof sortings)[number] | 'SMALLEST_AMOUNT';

/**
 * An undefined comparator keeps the order of the catalogue. The `Record` type makes a new sorting
 * fail to compile until it has an entry here.
 */
const comparators: Record<Sorting, ((a: Offer, b: Offer) => number) | undefined> = {
  RELEVANCE: undefined,
  // French collation places accented names beside their plain letters, so "Éclair" comes before
  // "Fleur" rather than after "Zoo".
  ALPHABETICAL: (a, b) => a.shop.name.localeCompare(b.shop.name, 'fr'),
  REVERSE_ALPHABETICAL: (a, b) => b.shop.name.localeCompare(a.shop.name, 'fr'),
  // The highest discount comes first; an offer without a ratio is ranked as if it were 0.
  DISCOUNT_RATE: (a, b) => (b.discountRatio ?? 0) - (a.discountRatio ?? 0),
  SMALLEST_AMOUNT: (a, b) => a.shop.terms.minCents - b.shop.terms.minCents,
};

/** One wallet's catalogue. Fields with arguments are resolved on demand. */
function endowmentDetail(
  _user: unknown,
  { id: endowmentOrWalletId }: { id: number },
  { account, baseUrl, language, ledger }: Context,
) {
  // With an offset of 1000, both 1001 and 1 lead to wallet 1. An id that matches nothing comes
  // back unchanged, so the membership check below is what rejects it.
  const id = findWalletId(account, endowmentOrWalletId);
  if (!account.walletIds.includes(id))
    throw gatewayError('NOT_FOUND', 'The user has no such wallet.');
  const offers = ledger.catalogue.offersOf(id);
  const favourites = () => offers.filter(({ shop }) => shop.favorite).map(({ shop }) => shop);
  return {
    id: endowmentIdOf(account, id),
    sortings,
    categories: () => categoriesOf(offers),
    categorySuggestions: () => categoriesOf(offers).slice(0, 4),
    shopSuggestions: () => favourites().slice(0, 6),
    // GraphQL calls this function with the field's arguments. A missing filter returns the whole
    // list in catalogue order.
    filteredShops: ({ filter }: { filter?: (Page & { sorting?: Sorting }) | null }) => {
      const compare = filter?.sorting ? comparators[filter.sorting] : undefined;
      // Sorting works in place, so it is done on a copy: the other fields read the same `offers`
      // array.
      const sorted = compare ? [...offers].sort(compare) : offers;
      // `totalItems` counts the offers before the page is cut out, which lets a client work out
      // how many pages there are.
      return {
        items: filter ? pageOf(sorted, filter) : sorted,
        totalItems: offers.length,
      };
    },
    banners: ({ bannerType }: { bannerType?: string | null }) =>
      bannerType === 'MOBILE'
        ? bannersOf(id, offers, `${baseUrl}/media/banners/${language.toLowerCase()}`)
        : [],
    // One shop in common is enough for a grant to match. It is then served with its full list of
    // shops, not just the requested ones.
    grants: ({ shopIds }: { shopIds: number[] }) =>
      account.grants
        .filter(
          (grant) =>
            grant.walletId === id && grant.shopIds.some((shopId) => shopIds.includes(shopId)),
        )
        .map((grant) => serveGrant(grant, ledger.catalogue.shops)),
  };
}

/** Two shops and a category; for the good deals, also a banner without a link. */
function bannersOf(walletId: number, offers: readonly Offer[], pictures: string) {
  const picture = (name: string) => `${pictures}/${name}.svg`;
  const shops = offers
    .filter(({ shop }) => shop.favorite && shop.soldOut === 'IN_STOCK')
    .slice(0, 2);
  // A wallet with fewer than ten offers gets no banners at all, not even the one for the good
  // deals.
  if (offers.length < 10) return [];
  // Takes the first child of the second category. If either is absent, the category banner is left
  // out.
  const category = categoriesOf(offers)[1]?.children[0];
  // Clients should go by `order`, not by position: the shops get 0 and 2, the category gets 1 and
  // so falls between them, and the ad comes last with 9.
  return [
    ...shops.map(({ shop }, index) => ({
      __typename: 'ShopBanner',
      id: `banner-${walletId}-${shop.id}`,
      // Copied shops share the pictures of their originals.
      imageUrl: shop.pictureBlockMobileUrl?.replace('/block.', '/banner.') ?? picture('welcome'),
      order: index * 2,
      shop,
      category: shop.shopCategories[0],
    })),
    ...(category
      ? [
          {
            __typename: 'CategoryBanner',
            id: `banner-${walletId}-category-${category.id}`,
            imageUrl: picture(`category-${category.id}`),
            order: 1,
            category,
          },
        ]
      : []),
    ...(walletId === walletIds.goodDeals
      ? [{ __typename: 'AdBanner', id: 'banner-ad', imageUrl: picture('welcome'), order: 9 }]
      : []),
  ];
}

/**
 * A grant may be limited by count, by amount, by both or by neither. It is `used` as soon as one
 * existing limit has nothing left; an absent limit gives null or undefined, which never equals 0.
 */
function serveGrant(grant: Grant, shops: ReadonlyMap<number, Shop>) {
  const money = (cents: number | undefined) => (cents === undefined ? null : toMoney(cents));
  // A limit of 5 with 2 used leaves 3.
  const countLeft = grant.limitCount === undefined ? null : grant.limitCount - grant.usedCount;
  // Stays undefined without a limit, because `money` turns undefined into null while 0 remains a
  // real amount.
  const centsLeft = grant.limitCents === undefined ? undefined : grant.limitCents - grant.usedCents;
  const grantShops = grant.shopIds.map((id) => shops.get(id)).filter((shop) => shop !== undefined);
  const names = grantShops.map(({ name }) => name).join(', ');
  return {
    id: grant.id,
    endDate: grant.endsAt === undefined ? null : toIsoDate(grant.endsAt),
    used: countLeft === 0 || centsLeft === 0,
    companyUsed: grant.isEmployerLimitReached ?? false,
    fundedRatio: grant.ratio ?? null,
    fundedAmountPerUser: money(grant.fundedCents),
    paidAmountPerUser: money(grant.userPaysCents),
    limitAmount: money(grant.limitCents),
    remainingAmount: money(centsLeft),
    limitCount: grant.limitCount ?? null,
    remainingCount: countLeft,
    labels: translate(grant.id, [names, names, names]),
    organization: organizationById(grant.organizationId),
    shops: grantShops,
  };
}

const shopFields = {
  conditions(shop: Shop, { language }: { language?: Language | null }, context: Context) {
    // Null tells the client that the shop has no conditions to show.
    if (!shop.hasConditions) return null;
    const icon = (name: string) => `${context.baseUrl}/media/icons/${name}.svg`;
    return writeConditions(
      { ...shop.terms, helpUrl: shop.helpUrl, icon },
      language ?? context.language,
    );
  },

  /** Out of stock once all fixed articles are sold. */
  soldOutType({ soldOut, terms }: Shop, _args: unknown, { ledger }: Context) {
    // `every` is true for an empty list, so the length check keeps shops without fixed articles in
    // stock. A code that is missing from the stocks counts as sold, like a quantity of 0.
    const isSoldOut =
      terms.articles.length > 0 && terms.articles.every(({ code }) => !ledger.stocks.get(code));
    // The stock only matters for a shop marked `IN_STOCK`; any other stored state is returned as
    // it is.
    return soldOut === 'IN_STOCK' && isSoldOut ? 'NO_STOCK' : soldOut;
  },
};

const queries = {
  shops: (_root: unknown, { shopIds }: { shopIds: number[] }, { ledger, account }: Context) => {
    // The largest wallet adds its shops to the catalogue on first access.
    for (const walletId of account.walletIds) ledger.catalogue.offersOf(walletId);
    // Keeps the order of the request and drops unknown ids, so the answer can be shorter than
    // `shopIds`.
    return shopIds.map((id) => ledger.catalogue.shops.get(id)).filter((shop) => shop !== undefined);
  },

  labelStocks: (_root: unknown, { shopId }: { shopId: number }, { ledger }: Context) => {
    // An unknown shop gives an empty list rather than an error.
    const articles = ledger.catalogue.shops.get(shopId)?.terms.articles ?? [];
    return articles.map(({ code, cents, titles }) => ({
      label: { id: code, code, titles },
      price: toMoney(cents),
      quantity: ledger.stocks.get(code) ?? 0,
    }));
  },
};

function endowments(_user: unknown, _args: unknown, { account, ledger }: Context) {
  // The clock is read once, so that the balance and the expiry date of every wallet describe the
  // same moment.
  const now = ledger.now();
  return account.walletIds.map((id) => {
    // Undefined means that the wallet never received money, and is served as null. A wallet whose
    // money is spent or expired has a balance of 0.
    const balance = balanceOf(account, id, now);
    // `spendable` sorts by expiry, so its first entry is the money that runs out next.
    return {
      id: endowmentIdOf(account, id),
      wallet: walletById(id),
      remainingAmount: balance === undefined ? null : toMoney(balance),
      nextExpirationDate: toIsoTime(spendable(account, id, now)[0]?.endsAt),
    };
  });
}

function franceBilletSsoLink(
  _user: unknown,
  { path }: { path?: string | null },
  { baseUrl, ledger }: Context,
) {
  const ticket = randomUUID();
  // The ledger remembers the issued ticket until a reset replaces the set.
  ledger.ticketOfficeTokens.add(ticket);
  const target = new URL(`${baseUrl}/gateway/ticket-office`);
  // `searchParams` escapes the path, so a `?` or `&` inside it cannot add parameters to the link.
  target.searchParams.set('path', path ?? '/');
  target.searchParams.set('ticket', ticket);
  return { __typename: 'FranceBilletSsoLink', url: target.href };
}

export const shops: Feature = {
  resolvers: {
    Query: queries,
    AuthenticatedUser: { endowments, endowmentDetail, franceBilletSsoLink },
    Shop: shopFields,
  },
};
