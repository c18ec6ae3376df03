import { Dimensions } from 'react-native';

import { readScreenSize } from '@/platform/screenSize';

const measure = ({ width, height }: { width: number; height: number }) => ({ width, height });

/** Read once, when the game is first opened: a run keeps its measures. */
export const appWindow = measure(Dimensions.get('window'));
export const phoneScreen = measure(readScreenSize());
