import type { ReceivedDistribution } from '@/data/distributions';
import type { RootRoutes } from '@/shared/routes';

import {
  DistributionDetailOfferScreen,
  DistributionDetailScreen,
} from './detail/DistributionDetailScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      DistributionDetailModal: { distributionId: string; kind: ReceivedDistribution['__typename'] };
      OfferDetailModal: { distributionId: string };
    }
  }
}

export const benefitsRoutes: RootRoutes = {
  DistributionDetailModal: {
    screen: () => DistributionDetailScreen,
    header: 'none',
    rises: true,
  },
  OfferDetailModal: { screen: () => DistributionDetailOfferScreen, header: 'none', rises: true },
};
