import type { RootRoutes } from '@/shared/routes';

import { topUpStack } from './topUpStack';
import { TopUpStackNavigator } from './TopUpStackNavigator';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TopUpStack: undefined;
    }
  }
}

export const topUpRoutes: RootRoutes = {
  TopUpStack: {
    screens: topUpStack,
    navigator: () => TopUpStackNavigator,
    header: 'none',
    rises: true,
  },
};
