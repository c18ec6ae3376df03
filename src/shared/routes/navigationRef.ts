import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootStackParams } from './routeTable';

/** The app's navigation container, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<RootStackParams>();
