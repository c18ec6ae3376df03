export { EndowmentStackNavigator } from './EndowmentStackNavigator';
