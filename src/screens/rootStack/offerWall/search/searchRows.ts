import type { OfferWallHandlerInfos, OfferWallShop } from '@/data/shops';
import type { TranslationKey } from '@/i18n';

export type SearchRow =
  | { kind: 'title'; title: TranslationKey }
  | { kind: 'recent'; text: string }
  | { kind: 'suggestion' | 'result'; shop: OfferWallShop }
  | { kind: 'empty' };

const SUGGESTIONS = 3;

/** Rows for an empty field. Suggestions that the wallet does not sell still count to the limit. */
export function offerRows(
  recent: readonly string[],
  { shops = [], shopSuggestions = [] }: OfferWallHandlerInfos,
): SearchRow[] {
  const suggested = shopSuggestions.slice(0, SUGGESTIONS);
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

export const resultRows = (found: readonly OfferWallShop[]): SearchRow[] =>
  found.length === 0 ? [{ kind: 'empty' }] : found.map((shop) => ({ kind: 'result', shop }));
