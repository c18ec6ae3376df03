import type { ImageSourcePropType } from 'react-native';

export const sharp = (source: ImageSourcePropType) => source;
