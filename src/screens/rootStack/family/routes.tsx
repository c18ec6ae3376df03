import type { RightOwnerName } from '@/data/profile';
import type { RootRoutes } from '@/shared/routes';

import { RightOwnerDetailsScreen } from './details/RightOwnerDetailsScreen';
import { RightOwnerHeader } from './details/RightOwnerHeader';
import { declarationSteps, RightOwnersStackNavigator } from './flow/RightOwnersStackNavigator';
import { RightOwnersScreen } from './list/RightOwnersScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RightOwners: undefined;
      RightOwnerDetails: RightOwnerName;
      RightOwnersStack: RightOwnerName;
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
