import { AuthenticationScreen } from '@/screens/rootStack/authentication/AuthenticationScreen';
import { OnBoardingScreen } from '@/screens/rootStack/onBoarding/OnBoardingScreen';

import { RootStack } from './RootStack';

export const modalOptions = { animation: 'slide_from_bottom' } as const;

/** What whoever is signed out can reach. Called as a function: the stack reads its elements only. */
export function UnAuthenticatedRootStack() {
  'use no memo';
  return (
    <RootStack.Group screenOptions={{ headerShown: false }}>
      <RootStack.Screen name="Authentication" getComponent={() => AuthenticationScreen} />
      <RootStack.Screen
        name="OnBoarding"
        getComponent={() => OnBoardingScreen}
        options={modalOptions}
      />
    </RootStack.Group>
  );
}
