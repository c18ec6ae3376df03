import { Assets } from '@/assets';

export const welcomeSlides = [
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_1,
    message: 'authenticationScreen.welcomeMessage1',
  },
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_2,
    message: 'authenticationScreen.welcomeMessage2',
  },
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_3,
    message: 'authenticationScreen.welcomeMessage3',
  },
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_4,
    message: 'authenticationScreen.welcomeMessage4',
  },
] as const;
