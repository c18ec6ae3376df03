export { selectPart, combineQueries, type Loadable } from './loadable';
export { QueryBoundary, useIsComplete, type QueryBoundaryProps } from './QueryBoundary';
export { PartialDataNotice } from './PartialDataNotice';
export { LoadError } from './LoadError';
export { Page, PageFrame, usePageEnd, type PageProps } from './Page';
export { usePullToRefresh } from './usePullToRefresh';
export { PaymentPage } from './PaymentPage';
