import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes } from '@/shared/routes';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TopUpStack: undefined;
    }
  }
}

export const topUpRoutes: RootRoutes = {
  TopUpStack: { screen: () => ComingSoonScreen, rises: true },
};
