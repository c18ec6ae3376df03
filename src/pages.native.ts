import { TurboModuleRegistry } from 'react-native';

export { App, ready } from '@/App';
/** Only in browsers. */
export const Gallery = () => null;

// On Android, GestureHandlerRootView needs an ID that the gesture module publishes on first use.
// Release builds would render the view earlier and crash at each start; development builds happen
// to load the module in time.
TurboModuleRegistry.getEnforcing('RNGestureHandlerModule');
