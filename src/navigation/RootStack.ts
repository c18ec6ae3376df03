import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RootStackParams } from '@/shared/routes';

/** The one stack that holds every screen of the app. */
export const RootStack = createNativeStackNavigator<RootStackParams>();
