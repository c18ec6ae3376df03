import { AuthenticationScreen } from '@/screens/rootStack/authentication/AuthenticationScreen';

import { RootStack } from './RootStack';

export function UnAuthenticatedRootStack() {
  'use no memo';
  return (
    <RootStack.Group screenOptions={{ headerShown: false }}>
      <RootStack.Screen name="Authentication" getComponent={() => AuthenticationScreen} />
    </RootStack.Group>
  );
}
