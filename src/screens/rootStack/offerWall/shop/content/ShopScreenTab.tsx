import type { ShopDetail } from '@/data/shops';

import type { ShopTab } from '../shopRules';
import { ShopConditions } from './ShopConditions';
import { ShopDescriptions } from './ShopDescriptions';

export interface ShopScreenTabProps {
  shop: ShopDetail;
  routeKey: ShopTab;
}

export function ShopScreenTab({ shop, routeKey }: ShopScreenTabProps) {
  return routeKey === 'goodToKnow' ? (
    <ShopConditions shop={shop} />
  ) : (
    <ShopDescriptions shop={shop} />
  );
}
