import type { NavigatorScreenParams } from '@react-navigation/native';

import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes, RouteTable } from '@/shared/routes';

export type OrderNewCardStackParams = {
  FoodAddressSelection: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      OrderNewCardStack: NavigatorScreenParams<OrderNewCardStackParams> | undefined;
    }
  }
}

const orderNewCardStack: RouteTable<OrderNewCardStackParams> = {
  FoodAddressSelection: { link: 'addressSelection', screen: () => ComingSoonScreen },
};

export const orderNewCardRoutes: RootRoutes = {
  OrderNewCardStack: { screens: orderNewCardStack, header: 'none', rises: true },
};
