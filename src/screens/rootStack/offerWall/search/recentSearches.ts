/** What was searched in one offer wall, the newest first. */
export type RecentSearches = {
  endowmentId: number;
  offerWallTitle?: string;
  recentlySearchedItems: readonly string[];
};

export type OfferWallKey = { endowmentId: number; title: string };

const MAX_SEARCHES = 3;

/** Null when the text is no list of searches. */
export function readRecentSearches(text: string | null): RecentSearches[] | null {
  if (text === null) return [];
  try {
    const value: unknown = JSON.parse(text);
    return Array.isArray(value) ? value : null;
  } catch {
    return null;
  }
}

export const findRecent = (all: readonly RecentSearches[], { endowmentId, title }: OfferWallKey) =>
  all.find((one) => one.offerWallTitle === title || one.endowmentId === endowmentId);

/** Truncated before duplicates are removed, so repeating a search can leave only two. */
export const addRecent = (items: readonly string[], text: string): string[] => [
  ...new Set([text, ...items].slice(0, MAX_SEARCHES)),
];

/** Changes one offer wall's list and leaves the others untouched. */
export function replaceRecent(
  all: readonly RecentSearches[],
  key: OfferWallKey,
  change: (items: readonly string[]) => string[],
): RecentSearches[] {
  const own = findRecent(all, key);
  if (!own) return [...all, { endowmentId: key.endowmentId, recentlySearchedItems: change([]) }];
  const changed = { ...own, recentlySearchedItems: change(own.recentlySearchedItems) };
  return all.map((one) => (one === own ? changed : one));
}
