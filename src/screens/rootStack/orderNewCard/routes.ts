import type { NavigatorScreenParams } from '@react-navigation/native';

import type { ShippingAddress } from '@/data/address';
import type { RootRoutes, RouteTable } from '@/shared/routes';

import { FoodAddressSelectionScreen } from './FoodAddressSelectionScreen';
import { NewCardDeliveryAddressScreen } from './NewCardDeliveryAddressScreen';

export type OrderNewCardStackParams = {
  FoodAddressSelection: undefined;
  /** Changes the user's address, or adds one. */
  NewCardDeliveryAddress: { address: ShippingAddress } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      OrderNewCardStack: NavigatorScreenParams<OrderNewCardStackParams> | undefined;
    }
  }
}

const orderNewCardStack: RouteTable<OrderNewCardStackParams> = {
  FoodAddressSelection: {
    link: 'addressSelection',
    screen: () => FoodAddressSelectionScreen,
    title: 'foodAddressSelection.title',
  },
  NewCardDeliveryAddress: {
    screen: () => NewCardDeliveryAddressScreen,
    title: 'newCardDeliveryAddressScreen.title',
  },
};

export const orderNewCardRoutes: RootRoutes = {
  OrderNewCardStack: { screens: orderNewCardStack, header: 'none', rises: true },
};
