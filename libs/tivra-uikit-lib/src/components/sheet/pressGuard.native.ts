import type { PressGuard } from './pressGuard.types';
import { forgetOpeners, OPENING_DURATION, recordPress, type Press } from './screenReaderFocus';

let pressedAt = -OPENING_DURATION;
let restsAt = 0;

/** Ignores presses until the opening animation has ended. */
export function onPanelOpening() {
  restsAt = performance.now() + OPENING_DURATION;
}

/** After a panel has closed, only ignores the second press of a double press. */
export function onPanelClosing() {
  restsAt = Math.max(restsAt, pressedAt + OPENING_DURATION);
}

function isEarly(press: Press) {
  pressedAt = performance.now();
  if (pressedAt < restsAt) return true;
  recordPress(press);
  return false;
}

export const pressGuard: PressGuard = {
  // TalkBack sends a click without a touch.
  listeners: { onStartShouldSetResponderCapture: isEarly, onClickCapture: recordPress },
  onScreenChange() {
    onPanelOpening();
    forgetOpeners();
  },
};
