import type { SchemaType } from '@/graphql/schemaTypes';
import type { RightOwnerStatus, RootRoutes } from '@/shared/routes';

import { RightOwnerDetailsScreen } from './details/RightOwnerDetailsScreen';
import { RightOwnerHeader } from './details/RightOwnerHeader';
import { declarationSteps, RightOwnersStackNavigator } from './flow/RightOwnersStackNavigator';
import { RightOwnersScreen } from './list/RightOwnersScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RightOwners: undefined;
      RightOwnerDetails: {
        orgaId: string;
        rightOwnerType: SchemaType<'PacRightsOwnerType'>;
        badgeStatus?: RightOwnerStatus;
        rightOwnerId?: string;
        rightsOwnerRequestId?: string;
      };
      RightOwnersStack: {
        orgaId: string;
        rightOwnerType: SchemaType<'PacRightsOwnerType'>;
        badgeStatus?: RightOwnerStatus;
        rightOwnerId?: string;
        rightsOwnerRequestId?: string;
      };
    }
  }
}

export const familyRoutes: RootRoutes = {
  RightOwners: { screen: () => RightOwnersScreen, title: 'rightOwnersScreen.title' },
  RightOwnerDetails: {
    screen: () => RightOwnerDetailsScreen,
    header: (props) => <RightOwnerHeader {...props} />,
  },
  RightOwnersStack: {
    screens: declarationSteps,
    navigator: () => RightOwnersStackNavigator,
    header: 'none',
    rises: true,
  },
};
