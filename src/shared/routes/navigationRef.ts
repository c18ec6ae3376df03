import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootStackParams } from './params';

/** The one navigation container, for what navigates from outside a screen. */
export const navigationRef = createNavigationContainerRef<RootStackParams>();
