export { EmptyScreen } from './EmptyScreen';
export { GenericEmptyState, type GenericEmptyStateProps } from './GenericEmptyState';
export {
  ErrorTypeAnimation,
  GenericErrorComponent,
  type GenericErrorComponentProps,
} from './GenericErrorComponent';
export { MaintenanceScreen } from './MaintenanceScreen';
export { OfflineScreen, type OfflineScreenProps } from './OfflineScreen';
