import { ComingSoonScreen } from '@/screens/rootStack/comingSoon/ComingSoonScreen';
import { DefaultTivraHeader } from '@/shared/headers';
import type { RootStackParams } from '@/shared/routes';

import { RootStack } from './RootStack';

/** A route whose space arrives with a later version; it is part of the contract already. */
export const comingSoon = (name: keyof RootStackParams, headerTitle = '') => (
  <RootStack.Screen
    key={name}
    name={name}
    getComponent={() => ComingSoonScreen}
    options={{ headerTitle, header: (props) => <DefaultTivraHeader {...props} /> }}
  />
);
