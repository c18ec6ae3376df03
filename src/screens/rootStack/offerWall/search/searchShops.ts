import { sortShops, type OfferWallShop } from '@/data/shops';

type KeywordGroup = { keyword: string; shops: OfferWallShop[] };

export type ShopIndex = {
  /** `name` is lowercase, for the search. */
  shops: readonly { name: string; entry: OfferWallShop }[];
  groups: readonly KeywordGroup[];
};

/** Sorts and lowercases once per catalogue, not on every key press. */
export function indexShops(catalogue: readonly OfferWallShop[]): ShopIndex {
  const ranked = sortShops(catalogue, []);
  const groups = new Map<string, KeywordGroup>();
  for (const entry of ranked) {
    for (const keyword of entry.shop.keywords ?? []) {
      if (!keyword) continue;
      const group = groups.get(keyword) ?? { keyword: keyword.toLowerCase(), shops: [] };
      group.shops.push(entry);
      groups.set(keyword, group);
    }
  }
  return {
    shops: ranked.map((entry) => ({ name: entry.shop.name.toLowerCase(), entry })),
    groups: [...groups.values()],
  };
}

/** A single letter would match nearly every keyword. */
const MIN_KEYWORD_LENGTH = 2;

/** Matches by name first, then by keyword, without duplicates. */
export function searchShops({ shops, groups }: ShopIndex, text: string): OfferWallShop[] {
  const query = text.toLowerCase();
  const matches = new Set<OfferWallShop>();
  for (const { name, entry } of shops) if (name.includes(query)) matches.add(entry);
  if (text.length >= MIN_KEYWORD_LENGTH) {
    for (const group of groups) {
      if (group.keyword.includes(query)) group.shops.forEach((entry) => matches.add(entry));
    }
  }
  return [...matches];
}
