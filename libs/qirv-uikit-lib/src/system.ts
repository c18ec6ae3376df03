import { Platform } from 'react-native';

/** How far a wide gradient runs past its card; each system blends it differently. */
export const GRADIENT_REACH = Platform.select({ android: 1, ios: 4, default: 2 });
