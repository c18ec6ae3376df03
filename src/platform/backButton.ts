import type { BackButton } from '@/platform/backButton.types';
import { system } from '@/platform/system';

const listeners: (() => boolean)[] = [];

// An open sheet or dialog closes by the same key.
const isCovered = () => document.querySelector('[aria-modal="true"], dialog[open]') !== null;

if (typeof document !== 'undefined' && system.os === 'android') {
  document.addEventListener('keydown', ({ key, defaultPrevented }) => {
    if (key !== 'Escape' || defaultPrevented || isCovered()) return;
    pressBackButton();
  });
}

export function pressBackButton() {
  if (isCovered()) {
    const escape = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true });
    (document.activeElement ?? document).dispatchEvent(escape);
  } else [...listeners].reverse().some((listener) => listener());
}

/** Escape plays the button of the Android phone. */
export const backButton: BackButton = {
  subscribe: (listener) => {
    listeners.push(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  },
};
