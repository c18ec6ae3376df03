import type { NavigatorScreenParams } from '@react-navigation/native';

import { system } from '@/platform/system';
import { FloatingHeader } from '@/shared/headers';
import type { RootRoutes, RouteTable, ShopRouteParams } from '@/shared/routes';
import { HeaderAnimatable } from '@tivra-uikit';

import { CategoriesScreen } from './categories/CategoriesScreen';
import { OfferWallFilteredScreen } from './OfferWallFilteredScreen';
import { OfferWallScreen } from './OfferWallScreen';
import { PartnershipScreen } from './partnership/PartnershipScreen';
import { OfferWallSearchScreen } from './search/OfferWallSearchScreen';
import { ShopScreenV2 } from './shop/ShopScreenV2';

export type EndowmentStackParams = {
  /** `id` is the wallet's. */
  OfferWall: { id: string; categoryId?: string; subCategoryId?: string };
  Partnership: { id: string };
  Shop: ShopRouteParams;
  OfferWallFiltered: { isScrolled: boolean } | undefined;
  Categories: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      EndowmentStack: NavigatorScreenParams<EndowmentStackParams>;
      OfferWallSearch: { fromOfferwall: boolean };
    }
  }
}

/** One wallet's shops. */
const endowmentStack: RouteTable<EndowmentStackParams> = {
  OfferWall: { link: 'wallet/:id/:categoryId?/:subCategoryId?', screen: () => OfferWallScreen },
  Shop: {
    link: 'wallet/:walletId/shop/:shopId',
    screen: () => ShopScreenV2,
    header: ({ options }) => (
      <HeaderAnimatable options={options} position="absolute" shouldKeepBackIconColor />
    ),
    options: { animation: system.os === 'ios' ? 'default' : 'none', title: '' },
  },
  Partnership: {
    screen: () => PartnershipScreen,
    title: 'partnershipScreen.headerTitle',
    header: (props) => <FloatingHeader {...props} />,
  },
  OfferWallFiltered: {
    screen: () => OfferWallFilteredScreen,
    options: { animation: 'none' },
  },
  Categories: { screen: () => CategoriesScreen, header: 'none', rises: true },
};

export const offerWallRoutes: RootRoutes = {
  EndowmentStack: { screens: endowmentStack, header: 'none' },
  OfferWallSearch: { screen: () => OfferWallSearchScreen, header: 'none', rises: true },
};
