export { both, type Loadable } from './loadable';
export { Loaded, type LoadedProps } from './Loaded';
export { LoadFailure } from './LoadFailure';
export { Page, PageFrame, type PageProps } from './Page';
export { usePullToRefresh } from './usePullToRefresh';
