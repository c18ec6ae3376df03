import { TurboModuleRegistry } from 'react-native';

export { App, ready } from '@/App';
/** Only in browsers. */
export const Gallery = () => null;

// Android's gestures find their module by a number that only its first use makes known. A release build would
// draw their root view before that, which ends the app at every start; a development build loads it by chance.
TurboModuleRegistry.getEnforcing('RNGestureHandlerModule');
