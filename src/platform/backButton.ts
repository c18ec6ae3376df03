import type { BackButton } from '@/platform/backButton.types';
import { backListeners, isCovered, pressBackButton } from '@/platform/backPress';
import { system } from '@/platform/system';

if (typeof document !== 'undefined' && system.os === 'android') {
  document.addEventListener('keydown', ({ key, defaultPrevented }) => {
    if (key === 'Escape' && !defaultPrevented && !isCovered()) pressBackButton();
  });
}

/** Escape plays the button of the Android phone, and the browser's own back button any phone's. */
export const backButton: BackButton = {
  subscribe: (listener) => {
    backListeners.push(listener);
    return () => void backListeners.splice(backListeners.indexOf(listener), 1);
  },
};
