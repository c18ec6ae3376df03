export { animatedStackLayout } from './animatedStackLayout';
export { getLinkPaths } from './getLinkPaths';
export { navigationRef } from './navigationRef';
export * from './params';
export { getStackProps, renderRoutes } from './renderRoutes';
export type { RootRoutes, RootStackParams, RouteTable } from './routeTable';
