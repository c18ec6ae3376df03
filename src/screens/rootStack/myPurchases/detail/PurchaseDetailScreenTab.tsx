import type { PurchasedCard } from '@/data/purchasedCards';

import { PurchaseTabInShop } from '../voucher/PurchaseTabInShop';
import { PurchaseTabInWeb } from '../web/PurchaseTabInWeb';
import type { DetailTabKey } from './detailTabs';
import { PurchaseTabDetail } from './PurchaseTabDetail';

export interface PurchaseDetailScreenTabProps {
  routeKey: DetailTabKey;
  card: PurchasedCard;
  /** The card is archived. */
  consumed: boolean;
  /** Offers to take it out of the archive. */
  handleRightPress: () => void;
}

export function PurchaseDetailScreenTab({
  routeKey,
  card,
  consumed,
  handleRightPress,
}: PurchaseDetailScreenTabProps) {
  switch (routeKey) {
    case 'tabInShop':
      return <PurchaseTabInShop card={card} />;
    case 'tabInWeb':
      return <PurchaseTabInWeb card={card} />;
    case 'tabDetail':
      return <PurchaseTabDetail card={card} consumed={consumed} handlePress={handleRightPress} />;
  }
}
