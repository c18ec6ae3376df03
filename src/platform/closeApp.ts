import { showDialog } from '@/platform/browser/dialog';
import type { CloseApp } from '@/platform/closeApp.types';
import { system } from '@/platform/system';

export const closeApp: CloseApp = () => {
  if (system.os === 'ios') return;
  const reopen = () => location.reload();
  showDialog('Tivra', 'The app has closed.', [{ text: 'Open again', onPress: reopen }]);
};
