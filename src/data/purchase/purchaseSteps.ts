import type { ShopDetail } from '../shops';

/** The steps of a purchase that not every order takes, and whether the app has them yet. */
export const purchaseSteps = { quantities: false, delivery: false };

/** Whether an order can be finished in the app, from its first step to its last. */
export function canOrderInApp(shop: ShopDetail | undefined, steps = purchaseSteps): boolean {
  if (shop?.metaData?.noStock?.extUrl) return true;
  if (shop?.purchaseMode === 'QUANTITY' && !steps.quantities) return false;
  return shop?.cardType !== 'MULTI' || steps.delivery;
}
