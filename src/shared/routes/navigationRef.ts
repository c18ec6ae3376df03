import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootStackParams } from './routeTable';

/** The one navigation container, for what navigates from outside a screen. */
export const navigationRef = createNavigationContainerRef<RootStackParams>();
