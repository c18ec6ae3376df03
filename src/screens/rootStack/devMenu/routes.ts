import type { RootRoutes } from '@/shared/routes';

import { DevCacheScreen } from './DevCacheScreen';
import { DevInfosScreen } from './DevInfosScreen';
import { DevMenuScreen } from './DevMenuScreen';
import { TivraBird } from './tivraBird/TivraBird';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      DevMenu: undefined;
      DevCache: undefined;
      DevInfos: undefined;
      TivraBird: undefined;
    }
  }
}

export const devMenuRoutes: RootRoutes = {
  DevMenu: { screen: () => DevMenuScreen, header: 'plain' },
  DevCache: { screen: () => DevCacheScreen, header: 'plain' },
  DevInfos: { screen: () => DevInfosScreen, header: 'plain' },
  TivraBird: { screen: () => TivraBird, header: 'none' },
};
