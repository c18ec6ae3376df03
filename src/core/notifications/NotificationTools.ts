import { push } from '@/platform/push';

export class NotificationTools {
  /** The phone's push token; null unless the user allows notifications. */
  static async getUserFcmToken(): Promise<string | null> {
    try {
      const permission = await push.getPermission();
      return permission === 'authorized' ? await push.getToken() : null;
    } catch (error) {
      console.warn('Error reading the push token : ', error);
      return null;
    }
  }
}
