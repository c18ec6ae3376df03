export {
  keepOpenedNotification,
  OPENED_NOTIFICATION_KEY,
  takeOpenedPath,
} from './openedNotification';
export { NotificationTools } from './NotificationTools';
export { useRegisterDevice } from './useRegisterDevice';
export { useResetBadgeCountIOS } from './useResetBadgeCountIOS';
export { useUnregisterDevice } from './useUnregisterDevice';
