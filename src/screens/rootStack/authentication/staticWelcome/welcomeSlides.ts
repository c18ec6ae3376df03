import background1 from '@/assets/images/welcome-screen-background-1.png';
import background2 from '@/assets/images/welcome-screen-background-2.png';
import background3 from '@/assets/images/welcome-screen-background-3.png';
import background4 from '@/assets/images/welcome-screen-background-4.png';
import { pickDensity } from '@/assets/pickDensity';

/** `color` matches the picture's background and continues it below the picture. */
export const welcomeSlides = [
  {
    background: pickDensity(background1),
    color: '#E84545',
    message: 'authenticationScreen.welcomeMessage1',
  },
  {
    background: pickDensity(background2),
    color: '#543CDD',
    message: 'authenticationScreen.welcomeMessage2',
  },
  {
    background: pickDensity(background3),
    color: '#1F7C69',
    message: 'authenticationScreen.welcomeMessage3',
  },
  {
    background: pickDensity(background4),
    color: '#326ABE',
    message: 'authenticationScreen.welcomeMessage4',
  },
] as const;
