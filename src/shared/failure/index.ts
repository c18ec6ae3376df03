export { AppBoundary } from './AppBoundary';
export { inHeaderBoundary } from './inHeaderBoundary';
export { inScreenBoundary, ScreenBoundary } from './ScreenBoundary';
