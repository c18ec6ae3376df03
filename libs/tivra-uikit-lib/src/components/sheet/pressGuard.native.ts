import type { PressGuard } from './pressGuard.types';
import { ARRIVAL, forgetOpeners, hearPress, type Press } from './readingPlace';

let pressedAt = -ARRIVAL;
let restsAt = 0;

/** Ignores presses until the opening animation has ended. */
export function hearOpening() {
  restsAt = performance.now() + ARRIVAL;
}

/** After a panel has closed, only ignores the second press of a double press. */
export function hearClosing() {
  restsAt = Math.max(restsAt, pressedAt + ARRIVAL);
}

function isEarly(press: Press) {
  pressedAt = performance.now();
  if (pressedAt < restsAt) return true;
  hearPress(press);
  return false;
}

export const pressGuard: PressGuard = {
  // TalkBack sends a click without a touch.
  listeners: { onStartShouldSetResponderCapture: isEarly, onClickCapture: hearPress },
  hearScreen() {
    hearOpening();
    forgetOpeners();
  },
};
