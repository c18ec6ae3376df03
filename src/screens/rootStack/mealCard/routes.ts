import type { NavigatorScreenParams } from '@react-navigation/native';

import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes, RouteTable } from '@/shared/routes';

export type FoodStackParams = {
  FoodCard: { id?: string } | undefined;
  FoodTransactions: { id?: string } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FoodStack: NavigatorScreenParams<FoodStackParams> | undefined;
      FoodManageCard: { cardId: string };
    }
  }
}

const foodStack: RouteTable<FoodStackParams> = {
  FoodCard: { link: 'foodcard/:id?', screen: () => ComingSoonScreen, title: 'foodStack.title' },
  FoodTransactions: { link: 'foodTransactions/:id?', screen: () => ComingSoonScreen },
};

export const mealCardRoutes: RootRoutes = {
  FoodStack: { screens: foodStack, header: 'none' },
  FoodManageCard: { screen: () => ComingSoonScreen, rises: true },
};
