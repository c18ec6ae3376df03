export { drawRoutes, getStackProps } from './drawRoutes';
export { linksOf } from './linksOf';
export { moveScreens } from './moveScreens';
export { navigationRef } from './navigationRef';
export * from './params';
export type { RootRoutes, RootStackParams, RouteTable } from './routeTable';
