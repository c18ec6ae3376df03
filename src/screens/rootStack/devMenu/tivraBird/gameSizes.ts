import { Dimensions } from 'react-native';

import { readScreenSize } from '@/platform/screenSize';

const copySize = ({ width, height }: { width: number; height: number }) => ({ width, height });

/** Read once, when the game is first opened: the size must not change during a run. */
export const appWindow = copySize(Dimensions.get('window'));
export const phoneScreen = copySize(readScreenSize());
