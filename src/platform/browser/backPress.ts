export const backListeners: (() => boolean)[] = [];

// Open sheets, menus and dialogs close with the same key.
export const hasOpenOverlay = () =>
  document.querySelector('[aria-modal="true"], [role="menu"], dialog[open]') !== null;

/** Simulates a press on a phone's back button. */
export function pressBackButton() {
  if (hasOpenOverlay()) {
    const escape = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true });
    (document.activeElement ?? document).dispatchEvent(escape);
  } else [...backListeners].reverse().some((listener) => listener());
}
