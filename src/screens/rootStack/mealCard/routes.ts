import type { NavigatorScreenParams } from '@react-navigation/native';

import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes } from '@/shared/routes';

import { foodStack, type FoodStackParams } from './foodStack';
import { FoodStackNavigator } from './FoodStackNavigator';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FoodStack: NavigatorScreenParams<FoodStackParams> | undefined;
      FoodManageCard: { cardId: string };
    }
  }
}

export const mealCardRoutes: RootRoutes = {
  FoodStack: { screens: foodStack, navigator: () => FoodStackNavigator, title: 'foodStack.title' },
  FoodManageCard: { screen: () => ComingSoonScreen, rises: true },
};
