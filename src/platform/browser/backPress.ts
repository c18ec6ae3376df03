export const backListeners: (() => boolean)[] = [];

// An open sheet, menu or dialog closes by the same key.
export const isCovered = () =>
  document.querySelector('[aria-modal="true"], [role="menu"], dialog[open]') !== null;

/** Does what a press on a phone's back button does. */
export function pressBackButton() {
  if (isCovered()) {
    const escape = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true });
    (document.activeElement ?? document).dispatchEvent(escape);
  } else [...backListeners].reverse().some((listener) => listener());
}
