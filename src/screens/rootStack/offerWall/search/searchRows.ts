import type { OfferWallHandlerInfos, OfferWallShop } from '@/data/shops';
import type { TranslationKey } from '@/i18n';

export type SearchRow =
  | { kind: 'title'; title: TranslationKey }
  | { kind: 'recent'; text: string }
  | { kind: 'suggestion' | 'result'; shop: OfferWallShop }
  | { kind: 'empty' };

const MAX_SUGGESTIONS = 3;

/**
 * Rows for an empty search field. Suggested shops that the wallet does not sell are skipped, but
 * count towards the limit.
 */
export function getInitialRows(
  recent: readonly string[],
  { shops = [], shopSuggestions = [] }: OfferWallHandlerInfos,
): SearchRow[] {
  const suggested = shopSuggestions.slice(0, MAX_SUGGESTIONS);
  return [
    ...(recent.length > 0
      ? [{ kind: 'title', title: 'offerWall.search.recentSearchesTitle' } as const]
      : []),
    ...recent.map((text) => ({ kind: 'recent', text }) as const),
    ...(suggested.length > 0
      ? [{ kind: 'title', title: 'offerWall.search.suggestionTitle' } as const]
      : []),
    ...suggested.flatMap(({ id }) => {
      const shop = shops.find((entry) => entry.shop.id === id);
      return shop ? [{ kind: 'suggestion', shop } as const] : [];
    }),
  ];
}

export const getResultRows = (matches: readonly OfferWallShop[]): SearchRow[] =>
  matches.length === 0 ? [{ kind: 'empty' }] : matches.map((shop) => ({ kind: 'result', shop }));
