import type { PurchasedCard } from '@/data/purchasedCards';
import type { RootRoutes } from '@/shared/routes';

import { PurchaseDetailScreen } from './detail/PurchaseDetailScreen';
import { PurchasesScreen } from './PurchasesScreen';
import { PdfViewer } from './voucher/PdfViewer';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyPurchases: { refetch?: boolean; resetNav?: boolean } | undefined;
      PurchaseDetailModal: { item: PurchasedCard; consumed: boolean };
      PdfViewerModal: {
        source: { uri: string; cache: boolean };
        shouldRestoreBrightness: boolean;
      };
    }
  }
}

export const myPurchasesRoutes: RootRoutes = {
  MyPurchases: {
    link: 'purchases',
    screen: () => PurchasesScreen,
    title: 'wallet.giftCardsAndTickets.title',
    rises: true,
  },
  PurchaseDetailModal: { screen: () => PurchaseDetailScreen, header: 'none', rises: true },
  PdfViewerModal: { screen: () => PdfViewer, rises: true },
};
