export { NotificationCheckProvider } from './NotificationCheckProvider';
export { useNotificationsPush } from './NotificationsPushContext';
export { NotificationsPushProvider } from './NotificationsPushProvider';
