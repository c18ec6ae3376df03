import type { RouteTable } from '@/shared/routes';

import { FoodCardScreen } from './card/FoodCardScreen';
import { FoodTransactionsScreen } from './transactions/FoodTransactionsScreen';

export type FoodStackParams = {
  FoodCard: { id?: string } | undefined;
  /** With an id, the details of that transaction open. */
  FoodTransactions: { id?: string } | undefined;
};

/** The tabs of the meal card, in their order. */
export const foodStack = {
  FoodCard: {
    link: 'foodcard/:id?',
    screen: () => FoodCardScreen,
    title: 'foodCardScreen.title',
  },
  FoodTransactions: {
    link: 'foodTransactions/:id?',
    screen: () => FoodTransactionsScreen,
    title: 'foodTransactionScreen.title',
  },
} as const satisfies RouteTable<FoodStackParams>;
