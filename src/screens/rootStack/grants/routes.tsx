import type { NavigatorScreenParams } from '@react-navigation/native';

import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes, RouteTable } from '@/shared/routes';

export type GestionStackParams = {
  HowItWorks: undefined;
  MySubventionRequestList: undefined;
  MySubventionCatalogList: undefined;
  MySubventionsDetail: { situationId: string; organizationId: string };
  MyIneligibleGrantDetails: { situationId: string; organizationId: string };
  MySubventionRequestDetail: {
    situationId: string;
    organizationId: string;
    createTimestamp: string;
  };
  RibForm: { isGestion: boolean };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      GestionStack: NavigatorScreenParams<GestionStackParams>;
    }
  }
}

const comingSoon = {
  screen: () => ComingSoonScreen,
  title: 'mySubventionScreen.headerTitle',
} as const;

const gestionStack: RouteTable<GestionStackParams> = {
  HowItWorks: comingSoon,
  MySubventionRequestList: comingSoon,
  MySubventionCatalogList: comingSoon,
  MySubventionsDetail: comingSoon,
  MyIneligibleGrantDetails: comingSoon,
  MySubventionRequestDetail: {
    ...comingSoon,
    link: 'subvention/detail/:situationId/:organizationId/:createTimestamp',
  },
  RibForm: comingSoon,
};

export const grantsRoutes: RootRoutes = {
  GestionStack: { screens: gestionStack, header: 'none' },
};
