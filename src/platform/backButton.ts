import type { BackButton } from '@/platform/backButton.types';
import { backListeners, isCovered, pressBackButton } from '@/platform/browser/backPress';
import { system } from '@/platform/system';

if (typeof document !== 'undefined' && system.os === 'android') {
  // Text fields keep their keys to themselves, and what the key closes is gone once it has.
  addEventListener('keydown', ({ key }) => key === 'Escape' && !isCovered() && press(), {
    capture: true,
  });
}

/** While somebody types, the button only puts the keyboard away. */
function press() {
  const { activeElement } = document;
  const isTyping = activeElement?.matches('input, textarea');
  if (isTyping && activeElement instanceof HTMLElement) activeElement.blur();
  else pressBackButton();
}

/** Escape plays the button of the Android phone, and the browser's own back button any phone's. */
export const backButton: BackButton = {
  subscribe: (listener) => {
    backListeners.push(listener);
    return () => void backListeners.splice(backListeners.indexOf(listener), 1);
  },
};
