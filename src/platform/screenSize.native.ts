import { Dimensions } from 'react-native';

export const readScreenSize = () => Dimensions.get('screen');
