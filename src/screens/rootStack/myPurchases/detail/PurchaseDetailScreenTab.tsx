import type { PurchasedCard } from '@/data/purchasedCards';

import { PurchaseTabInShop } from '../voucher/PurchaseTabInShop';
import { PurchaseTabInWeb } from '../web/PurchaseTabInWeb';
import type { DetailTabKey } from './detailTabs';
import { PurchaseTabDetail } from './PurchaseTabDetail';

export interface PurchaseDetailScreenTabProps {
  routeKey: DetailTabKey;
  card: PurchasedCard;
  getPdf: () => Promise<boolean>;
  loadingPdf: boolean;
}

export function PurchaseDetailScreenTab({
  routeKey,
  card,
  getPdf,
  loadingPdf,
}: PurchaseDetailScreenTabProps) {
  switch (routeKey) {
    case 'tabInShop':
      return <PurchaseTabInShop card={card} getPdf={getPdf} loadingPdf={loadingPdf} />;
    case 'tabInWeb':
      return <PurchaseTabInWeb card={card} />;
    case 'tabDetail':
      return <PurchaseTabDetail card={card} />;
  }
}
