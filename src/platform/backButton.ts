import type { BackButton } from '@/platform/backButton.types';
import { backListeners, hasOpenOverlay, pressBackButton } from '@/platform/browser/backPress';
import { system } from '@/platform/system';

if (typeof document !== 'undefined' && system.os === 'android') {
  // Capture it: text fields stop its propagation, and what Escape closes would be gone by then.
  addEventListener('keydown', ({ key }) => key === 'Escape' && !hasOpenOverlay() && press(), {
    capture: true,
  });
}

/** While the user is typing, the button only hides the keyboard. */
function press() {
  const { activeElement } = document;
  const isTyping = activeElement?.matches('input, textarea');
  if (isTyping && activeElement instanceof HTMLElement) activeElement.blur();
  else pressBackButton();
}

/** Escape simulates Android's back button; the browser's own back button simulates any phone's. */
export const backButton: BackButton = {
  subscribe: (listener) => {
    backListeners.push(listener);
    return () => void backListeners.splice(backListeners.indexOf(listener), 1);
  },
};
