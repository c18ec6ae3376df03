import type { PressGuard } from './pressGuard.types';
import { forgetOpeners, OPENING_DURATION, recordPress, type Press } from './screenReaderFocus';

let pressedAt = -OPENING_DURATION;
let ignoredUntil = 0;

/** Ignores presses until the opening animation has ended. */
export function onPanelOpening() {
  ignoredUntil = performance.now() + OPENING_DURATION;
}

/** After a panel has closed, only ignores the second press of a double press. */
export function onPanelClosing() {
  ignoredUntil = Math.max(ignoredUntil, pressedAt + OPENING_DURATION);
}

function captureEarlyPress(press: Press) {
  pressedAt = performance.now();
  if (pressedAt < ignoredUntil) return true;
  recordPress(press);
  return false;
}

export const pressGuard: PressGuard = {
  // TalkBack sends a click without a touch.
  listeners: { onStartShouldSetResponderCapture: captureEarlyPress, onClickCapture: recordPress },
  onScreenChange() {
    onPanelOpening();
    forgetOpeners();
  },
};
