export { AppBoundary } from './AppBoundary';
export { ScreenBoundary } from './ScreenBoundary';
