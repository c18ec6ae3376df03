import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes } from '@/shared/routes';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      DistributionDetailModal: { distributionId: string };
      OfferDetailModal: { distributionId: string };
    }
  }
}

export const benefitsRoutes: RootRoutes = {
  DistributionDetailModal: { screen: () => ComingSoonScreen, rises: true },
  OfferDetailModal: { screen: () => ComingSoonScreen, rises: true },
};
