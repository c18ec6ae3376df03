import { createContext } from 'react';

/** Opens the onboarding, for users who have removed their bank card. */
export const OnboardingContext = createContext(() => {});
