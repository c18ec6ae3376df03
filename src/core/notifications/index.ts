export { NotificationTools } from './NotificationTools';
export {
  consumeOpenedPath,
  OPENED_NOTIFICATION_KEY,
  storeOpenedNotification,
} from './openedNotification';
export { useRegisterDevice } from './useRegisterDevice';
export { useResetBadgeCountIOS } from './useResetBadgeCountIOS';
export { useUnregisterDevice } from './useUnregisterDevice';
