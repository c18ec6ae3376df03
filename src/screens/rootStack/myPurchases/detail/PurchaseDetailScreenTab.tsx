import type { PurchasedCard } from '@/data/purchasedCards';

import { PurchaseTabMyCard } from '../multiShop/PurchaseTabMyCard';
import { PurchaseTransaction } from '../multiShop/PurchaseTransaction';
import { PurchaseTabInShop } from '../voucher/PurchaseTabInShop';
import { PurchaseTabInWeb } from '../web/PurchaseTabInWeb';
import type { DetailTabKey } from './detailTabs';
import { PurchaseTabDetail } from './PurchaseTabDetail';

export interface PurchaseDetailScreenTabProps {
  routeKey: DetailTabKey;
  card: PurchasedCard;
  /** This tab is selected. */
  isCurrent: boolean;
  /** The card is archived. */
  consumed: boolean;
  /** Opens the sheet to unarchive the card. */
  handleRightPress: () => void;
}

export function PurchaseDetailScreenTab({
  routeKey,
  card,
  isCurrent,
  consumed,
  handleRightPress,
}: PurchaseDetailScreenTabProps) {
  switch (routeKey) {
    case 'tabInShop':
      return <PurchaseTabInShop card={card} />;
    case 'tabInWeb':
      return <PurchaseTabInWeb card={card} isCurrent={isCurrent} />;
    case 'tabMyCard':
      return <PurchaseTabMyCard card={card} />;
    case 'tabTransactions':
      return <PurchaseTransaction card={card} />;
    case 'tabDetail':
      return <PurchaseTabDetail card={card} consumed={consumed} handlePress={handleRightPress} />;
  }
}
