import { Dimensions } from 'react-native';

/** The simulated phone's screen is the browser's window, not the computer's screen. */
export const readScreenSize = () => Dimensions.get('window');
