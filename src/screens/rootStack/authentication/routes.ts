import type { RootRoutes } from '@/shared/routes';

import { OnBoardingScreen } from './OnBoardingScreen';
import { AuthenticationScreen } from './AuthenticationScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Authentication: { query?: string } | undefined;
      OnBoarding: undefined;
    }
  }
}

export const signedOutRoutes: RootRoutes = {
  Authentication: {
    link: 'authentication/:query',
    screen: () => AuthenticationScreen,
    header: 'none',
    isDark: true,
  },
  OnBoarding: { screen: () => OnBoardingScreen, header: 'none', rises: true, isDark: true },
};
