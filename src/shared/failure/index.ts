export { AppBoundary } from './AppBoundary';
export { ScreenBoundary, withScreenBoundary } from './ScreenBoundary';
export { withHeaderBoundary } from './withHeaderBoundary';
