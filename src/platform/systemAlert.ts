import { showDialog } from '@/platform/browser/dialog';
import type { ShowAlert } from '@/platform/systemAlert.types';

export const showAlert: ShowAlert = (title, message = '', buttons = [{ text: 'OK' }]) =>
  showDialog(title, message, buttons);
