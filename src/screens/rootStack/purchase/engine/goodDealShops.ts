import { StorageTools } from '@/core/storage/StorageTools';
import type { Order } from '@/data/purchase';
import { plainStore } from '@/platform/plainStore';

const KEY = StorageTools.TIVRA_SHOP_PURCHASED_FROM_GOOD_PLANS;
const GOOD_DEALS_ENDOWMENT_ID = '3';

type DatedShop = { id: string; date: string };
type UserShops = { user: string; shops: DatedShop[] };

/** Each user's shops, the most recent purchase last. */
export function addShop(
  list: readonly UserShops[] | undefined,
  user: string | undefined,
  shop: DatedShop,
): readonly UserShops[] {
  if (!list) return [{ user: user ?? '', shops: [shop] }];
  if (!user) return list;
  const current = list.find((entry) => entry.user === user);
  if (!current) return [...list, { user, shops: [shop] }];
  const shops = [...current.shops.filter(({ id }) => id !== shop.id), shop];
  shops.sort((a, b) => Number(a.date) - Number(b.date));
  return list.map((entry) => (entry === current ? { user, shops } : entry));
}

/** Stores which shops the user has bought good deals from. */
export async function recordGoodDeal(
  { endowment, purchaseRequest }: Order,
  user: string | undefined,
): Promise<void> {
  const isGoodDeal =
    String(endowment.id) === GOOD_DEALS_ENDOWMENT_ID && purchaseRequest.articles?.length;
  if (!isGoodDeal) return;
  const stored = await plainStore.get(KEY);
  const list: UserShops[] | undefined = stored ? JSON.parse(stored) : undefined;
  const shop = { id: String(purchaseRequest.shopId), date: String(Date.now()) };
  await plainStore.set(KEY, JSON.stringify(addShop(list, user, shop)));
}
