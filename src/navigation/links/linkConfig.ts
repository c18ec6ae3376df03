import type { PathConfigMap } from '@react-navigation/native';

import type { RootStackParams } from '@/shared/routes';

const screens: PathConfigMap<RootStackParams> = {
  Authentication: 'authentication/:query',
  OrderNewCardStack: { screens: { FoodAddressSelection: 'addressSelection' } },
  SharedDistributionsStack: { screens: { WalletSelectionScreen: 'shareMyBalance' } },
  FoodStack: {
    screens: { FoodCard: 'foodcard/:id?', FoodTransactions: 'foodTransactions/:id?' },
  },
  EndowmentStack: {
    screens: {
      Shop: 'wallet/:walletId/shop/:shopId',
      OfferWall: 'wallet/:id/:categoryId?/:subCategoryId?',
    },
  },
  AccountStack: {
    initialRouteName: 'Account',
    screens: {
      PersonalInformationDetail: 'profile/informations',
      Profile: 'profile',
      Account: 'account/:fromQuickActions?',
    },
  },
  MyPurchases: 'purchases',
  HomeConnected: {
    screens: {
      FoodTab: 'food/:param?',
      DiscountTab: 'discount/:param?',
      MySubventionTab: 'subventions/:param?',
      BenefitsTab: 'benefits/:param?',
    },
  },
  GestionStack: {
    screens: {
      MySubventionRequestDetail: 'subvention/detail/:situationId/:organizationId/:createTimestamp',
    },
  },
};

/** Which path opens which screen. */
export const linkConfig = { screens };
