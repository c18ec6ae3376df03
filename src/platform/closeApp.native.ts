import { BackHandler } from 'react-native';

import type { CloseApp } from '@/platform/closeApp.types';

export const closeApp: CloseApp = () => BackHandler.exitApp();
