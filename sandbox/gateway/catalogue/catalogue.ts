import { toMoney, type Money } from '../money.ts';
import { endOfDay, inDays, toIsoDate } from '../time.ts';
import { translate, type TranslatedText } from '../texts.ts';
import { categoriesById, mainCategories, mainCategoryOf, type Category } from './categories.ts';
import { seedsById, ticketOfficeShopId, type Sale, type ShopSeed } from './shopSeeds.ts';
import { openingTimes, shopStory } from './shopTexts.ts';
import { traitsByName, type FeeSeed, type SoldOutType, type Traits } from './shopTraits.ts';
import { towns } from './towns.ts';
import { walletIds } from './wallets.ts';

/** A fixed item: a voucher of a set amount, or an e-ticket. */
type Article = { code: string; cents: number; titles: TranslatedText[] | null };

/** What the ledger needs to know about a shop. */
export type Terms = {
  sale: Sale;
  minCents: number;
  maxCents: number;
  /** The highest amount of one card. */
  cardMaxCents: number;
  /** Empty for shops that sell any amount. */
  articles: Article[];
  fee?: FeeSeed;
  validDays: number;
  order: { durationMs?: number; fails?: boolean };
};

/** A shop's fields as in the schema, plus the terms on which it sells. */
export type Shop = {
  id: number;
  name: string;
  url: string | null;
  helpUrl: string;
  logoUrl: string | null;
  logoDescriptions: TranslatedText[];
  pictureBlockMobileUrl: string | null;
  pictureOfferwallDesktopUrl: string | null;
  descriptionsMarkdown: TranslatedText[];
  timesAndPricesMarkdown: TranslatedText[];
  conditionAttributes: Record<string, boolean>;
  metaData: { noStock: { minDiscount: number; extUrl: string } | null; identityRequired: boolean };
  purchaseMode: 'AMOUNT' | 'QUANTITY';
  cardType: string;
  cardTypeWording: string;
  minPrice: Money;
  maxPrice: Money;
  soldOut: SoldOutType;
  scheduledSoldOutType: SoldOutType | null;
  scheduledSoldOutStartDate: string | null;
  scheduledSoldOutEndDate: string | null;
  priority: number | null;
  mobilePriority: number | null;
  shopCategories: Category[];
  keywords: string[];
  novelty: boolean;
  favorite: boolean;
  voucherMobileAppEnabled: boolean;
  hasConditions: boolean;
  terms: Terms;
};

/** A shop as one wallet sells it. */
export type Offer = { id: string; discountRatio: number | null; shop: Shop };

export type Catalogue = {
  shops: ReadonlyMap<number, Shop>;
  /** Initial stock, by article code. */
  stocks: ReadonlyMap<string, number>;
  offersOf: (walletId: number) => readonly Offer[];
};

const firstCopyId = 10_000;
const copyCount = 9_999;

const cardTypes: Record<Sale, [cardType: string, wording: string]> = {
  open: ['VOUCHER', 'GIFT_CARD'],
  pdf: ['VOUCHER', 'GIFT_CARD'],
  page: ['VOUCHER', 'GIFT_CARD'],
  web: ['CODE', 'GIFT_CARD'],
  fixed: ['VOUCHER', 'GIFT_CARD'],
  tickets: ['MANUAL', 'MANUAL'],
  deal: ['PRIVILEGED_DEAL', 'PROMO'],
  multi: ['MULTI', 'MULTI'],
  physical: ['PHYSICAL', 'FUEL_CARD'],
};

/** Good-deal discounts, assigned by shop id so that each shop keeps its own. */
const discounts = [0.05, 0.08, 0.03, 0.1, 0.125, 0.04, 0.06, 0.075, 0.2];

export function createCatalogue(baseUrl: string, now: number): Catalogue {
  const stocks = new Map<string, number>();
  const allShops = new Map(
    [...seedsById].map(([id, seed]) => [id, buildShop(seed, id, { baseUrl, now, stocks })]),
  );
  const isTicketOffice = ({ id }: Shop) => id === ticketOfficeShopId;
  const shops = [...allShops.values()].filter((shop) => !isTicketOffice(shop));

  const shopsInCategories = (...mains: number[]) =>
    shops.filter((shop) => shop.shopCategories.some(({ id }) => mains.includes(id)));
  const isSoldInApp = ({ terms }: Shop) => terms.sale !== 'deal';
  const isTicket = ({ terms }: Shop) => terms.sale === 'tickets';

  const createOffersOf: Record<number, () => Offer[]> = {
    [walletIds.gifts]: () => createOffers(walletIds.gifts, shops.filter(isSoldInApp)),
    [walletIds.culture]: () =>
      createOffers(walletIds.culture, shopsInCategories(9, 39).filter(isSoldInApp)),
    [walletIds.goodDeals]: () =>
      createOffers(
        walletIds.goodDeals,
        shops.filter((shop) => !isTicket(shop) && isDiscounted(shop)),
        ratioOf,
      ),
    [walletIds.holidays]: () => createOffers(walletIds.holidays, shopsInCategories(30, 9, 211)),
    [walletIds.ticketOffice]: () =>
      createOffers(walletIds.ticketOffice, [...allShops.values()].filter(isTicketOffice)),
    [walletIds.outings]: () => createOffers(walletIds.outings, shops.filter(isTicket), () => 0.15),
    [walletIds.everywhere]: () => {
      const copies = copyShops(shops.filter(isSoldInApp));
      for (const shop of copies) allShops.set(shop.id, shop);
      return createOffers(walletIds.everywhere, copies);
    },
  };
  const offersByWallet = new Map<number, Offer[]>();

  return {
    shops: allShops,
    stocks,
    offersOf: (walletId) => {
      const offers = offersByWallet.get(walletId) ?? createOffersOf[walletId]?.() ?? [];
      offersByWallet.set(walletId, offers);
      return offers;
    },
  };
}

const isDiscounted = ({ terms }: Shop) => terms.sale !== 'multi' && terms.sale !== 'physical';

const ratioOf = (shop: Shop) =>
  shop.terms.sale === 'deal' ? null : (discounts[shop.id % discounts.length] ?? null);

const createOffers = (
  walletId: number,
  shops: Shop[],
  discountOf: (shop: Shop) => number | null = () => null,
): Offer[] =>
  shops.map((shop) => ({ id: `${walletId}-${shop.id}`, discountRatio: discountOf(shop), shop }));

/** Repeats the shops, one branch per town, until there are 9,999. */
function copyShops(shops: Shop[]): Shop[] {
  return Array.from({ length: copyCount }, (_, index) => {
    const original = shops[index % shops.length] as Shop;
    const town = towns[Math.floor(index / shops.length) % towns.length] ?? '';
    return {
      ...original,
      id: firstCopyId + index,
      name: `${original.name} ${town}`,
      priority: index + 1,
      mobilePriority: null,
      favorite: index % 97 === 0,
      novelty: index % 89 === 0,
    };
  });
}

type BuildContext = { baseUrl: string; now: number; stocks: Map<string, number> };

function buildShop(
  [name, categoryId, sale, tagline]: ShopSeed,
  id: number,
  { baseUrl, now, stocks }: BuildContext,
): Shop {
  const traits = traitsByName[name] ?? {};
  const has = (part: NonNullable<Traits['without']>[number]) => !traits.without?.includes(part);
  const mainCategory = mainCategoryOf(categoryId);
  const subCategory = categoriesById.get(categoryId);
  const terms = buildTerms(id, sale, traits, stocks);
  const [cardType, cardTypeWording] = cardTypes[sale];
  const picture = (part: string) => `${baseUrl}/media/shops/${id}/${part}.svg`;
  const site = `${baseUrl}/gateway/sites/${id}`;
  const isTicket = sale === 'tickets';
  const inShop = !['web', 'deal'].includes(sale);

  return {
    id,
    name,
    url: has('url') ? site : null,
    helpUrl: `${site}?page=help`,
    // A broken image URL, which the app has to handle.
    logoUrl: has('logo') ? picture('logo') : `${baseUrl}/media/missing.svg`,
    logoDescriptions: translate(`shop-${id}-logo`, tagline),
    pictureBlockMobileUrl: has('picture') ? picture('block') : null,
    pictureOfferwallDesktopUrl: has('picture') ? picture('wide') : null,
    descriptionsMarkdown: translate(
      `shop-${id}-story`,
      has('description') ? shopStory(mainCategory?.id ?? 8, name, tagline) : ['\n', '\n', '\n'],
    ),
    timesAndPricesMarkdown: translate(
      `shop-${id}-times`,
      mainCategory?.id === 9 && isTicket ? openingTimes : ['', '', ''],
    ),
    conditionAttributes: {
      allAmounts: terms.articles.length === 0,
      availableImmediately: sale !== 'multi' && sale !== 'physical',
      availableInShop: inShop,
      availableOnInternet: ['open', 'web', 'fixed', 'deal'].includes(sale),
      availableOnSmartPhone: inShop && sale !== 'physical',
      cumulativeWithPromotion: sale === 'open' || sale === 'fixed',
    },
    metaData: {
      noStock:
        traits.minDiscount === undefined
          ? null
          : { minDiscount: traits.minDiscount, extUrl: `${site}?page=offer` },
      identityRequired: traits.identityRequired ?? false,
    },
    purchaseMode: isTicket ? 'QUANTITY' : 'AMOUNT',
    cardType,
    cardTypeWording,
    minPrice: toMoney(terms.minCents),
    maxPrice: toMoney(terms.maxCents),
    soldOut: traits.soldOut ?? 'IN_STOCK',
    scheduledSoldOutType: traits.closure ? 'CLOSED' : null,
    scheduledSoldOutStartDate: traits.closure ? toIsoDate(inDays(now, traits.closure.from)) : null,
    scheduledSoldOutEndDate: traits.closure?.to
      ? toIsoDate(endOfDay(now, traits.closure.to))
      : null,
    priority: traits.favorite ? (id % 10) + 1 : id,
    mobilePriority: traits.novelty ? (id % 10) + 1 : null,
    shopCategories: [mainCategory, subCategory].filter((category) => category !== undefined),
    keywords: [mainCategory, subCategory].flatMap(
      (category) => category?.names.map(({ text }) => text) ?? [],
    ),
    novelty: traits.novelty ?? false,
    favorite: traits.favorite ?? false,
    voucherMobileAppEnabled: sale === 'open' || sale === 'fixed',
    hasConditions: has('conditions'),
    terms,
  };
}

function buildTerms(
  shopId: number,
  sale: Sale,
  traits: Traits,
  stocks: Map<string, number>,
): Terms {
  const articles = (traits.articles ?? []).map(({ euros, stock, title }): Article => {
    const cents = Math.round(euros * 100);
    const code = `${shopId}-${cents}${title ? `-${title[1].charAt(0).toLowerCase()}` : ''}`;
    stocks.set(code, stock);
    return { code, cents, titles: title ? translate(`label-${code}`, title) : null };
  });
  const amounts = articles.map(({ cents }) => cents);
  const maxCents = (traits.max ?? (sale === 'fixed' ? 200 : 150)) * 100;
  return {
    sale,
    minCents: amounts.length > 0 ? Math.min(...amounts) : (traits.min ?? 5) * 100,
    maxCents,
    cardMaxCents:
      amounts.length > 0 ? Math.max(...amounts) : (traits.cardMax ?? maxCents / 100) * 100,
    articles,
    fee: traits.fee,
    validDays: sale === 'tickets' ? 180 : 360,
    order: traits.order ?? {},
  };
}

/** Main categories with at least one offer, each with a shop to suggest. */
export function categoriesOf(offers: readonly Offer[]) {
  return mainCategories.flatMap((category) => {
    const categoryOffers = offers.filter(({ shop }) => shop.shopCategories.includes(category));
    if (categoryOffers.length === 0) return [];
    const shopSuggestion = categoryOffers.find(({ shop }) => shop.favorite) ?? categoryOffers[0];
    return [{ ...category, shopSuggestion }];
  });
}
