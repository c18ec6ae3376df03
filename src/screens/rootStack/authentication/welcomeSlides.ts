import { Assets } from '@/assets';

/** `color` is that of the picture's ground, which goes on below it. */
export const welcomeSlides = [
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_1,
    color: '#E84545',
    message: 'authenticationScreen.welcomeMessage1',
  },
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_2,
    color: '#543CDD',
    message: 'authenticationScreen.welcomeMessage2',
  },
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_3,
    color: '#1F7C69',
    message: 'authenticationScreen.welcomeMessage3',
  },
  {
    background: Assets.WELCOME_SCREEN_BACKGROUND_4,
    color: '#326ABE',
    message: 'authenticationScreen.welcomeMessage4',
  },
] as const;
