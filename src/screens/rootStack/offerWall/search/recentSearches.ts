/** Recent searches in one offer wall, newest first. */
export type RecentSearches = {
  endowmentId: number;
  offerWallTitle?: string;
  recentlySearchedItems: readonly string[];
};

export type OfferWallKey = { endowmentId: number; title: string };

const MAX_SEARCHES = 3;

/** Null if the stored text is malformed. */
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
  all.find((entry) => entry.offerWallTitle === title || entry.endowmentId === endowmentId);

/** Truncated before duplicates are removed, so repeating a search can leave only two. */
export const addRecent = (items: readonly string[], text: string): string[] => [
  ...new Set([text, ...items].slice(0, MAX_SEARCHES)),
];

/** Changes one offer wall's list and leaves the others untouched. */
export function replaceRecent(
  all: readonly RecentSearches[],
  key: OfferWallKey,
  update: (items: readonly string[]) => string[],
): RecentSearches[] {
  const current = findRecent(all, key);
  if (!current)
    return [...all, { endowmentId: key.endowmentId, recentlySearchedItems: update([]) }];
  const updated = { ...current, recentlySearchedItems: update(current.recentlySearchedItems) };
  return all.map((entry) => (entry === current ? updated : entry));
}
