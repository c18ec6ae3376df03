import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { TranslationKey } from '@/i18n';
import { BenefitsScreen } from '@/screens/rootStack/benefits/BenefitsScreen';
import { DiscountScreen } from '@/screens/rootStack/benefits/DiscountScreen';
import { MySubventionsScreen } from '@/screens/rootStack/grants/tab/MySubventionsScreen';
import { FoodHome } from '@/screens/rootStack/mealCard/home/FoodHome';

import { halfTurn, pulse, shake, type TabMotion } from './tabMotions';
import { tabPictures } from './tabPictures';
import type { Subscriptions } from './useInitTabBar';

type HomeTab = {
  name: 'FoodTab' | 'BenefitsTab' | 'DiscountTab' | 'MySubventionTab';
  /** The subscription that unlocks the tab. */
  subscription: keyof Subscriptions;
  link: string;
  screen: () => ComponentType;
  title: TranslationKey;
  headerTitle: TranslationKey;
  picture: { outline: string; filled: string };
  motion: TabMotion;
  testID?: string;
};

type HomeTabsParams = Record<HomeTab['name'], { param?: string } | undefined> & {
  EmptyScreen: undefined;
  MaintenanceScreen: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HomeConnected: NavigatorScreenParams<HomeTabsParams> | undefined;
    }
  }
}

/** The home's tabs, in display order. */
export const homeTabs: readonly HomeTab[] = [
  {
    name: 'FoodTab',
    subscription: 'isFoodIsSubscribed',
    link: 'food/:param?',
    screen: () => FoodHome,
    title: 'foodScreen.tab',
    headerTitle: 'foodScreen.headerTitle',
    picture: tabPictures.food,
    motion: shake,
  },
  {
    name: 'BenefitsTab',
    subscription: 'isBenefitsSubscribed',
    link: 'benefits/:param?',
    screen: () => BenefitsScreen,
    title: 'benefitsScreen.tab',
    headerTitle: 'benefitsScreen.headerTitle',
    picture: tabPictures.benefits,
    motion: pulse,
  },
  {
    name: 'DiscountTab',
    subscription: 'isDiscountSubscribed',
    link: 'discount/:param?',
    screen: () => DiscountScreen,
    title: 'discountScreen.tab',
    headerTitle: 'discountScreen.headerTitle',
    picture: tabPictures.discount,
    motion: halfTurn,
    testID: 'tivra-discount-tab',
  },
  {
    name: 'MySubventionTab',
    subscription: 'isGestionIsSubscribed',
    link: 'subventions/:param?',
    screen: () => MySubventionsScreen,
    title: 'mySubventionScreen.tab',
    headerTitle: 'mySubventionScreen.headerTitle',
    picture: tabPictures.grants,
    motion: shake,
  },
];

/** Falls back to the first tab: a link may ask for one that the user doesn't have. */
export function getHomeTitleKey(focusedTab: string | undefined, subscriptions: Subscriptions) {
  const tabs = homeTabs.filter(({ subscription }) => subscriptions[subscription]);
  return (tabs.find(({ name }) => name === focusedTab) ?? tabs[0])?.headerTitle;
}
