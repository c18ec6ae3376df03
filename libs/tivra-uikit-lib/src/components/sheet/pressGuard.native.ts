import type { PressGuard } from './pressGuard.types';
import { ARRIVAL, forgetOpeners, hearPress, type Press } from './readingPlace';

let pressedAt = -ARRIVAL;
let restsAt = 0;

/** Something opens: presses are ignored until it stands still. */
export function hearOpening() {
  restsAt = performance.now() + ARRIVAL;
}

/** A panel has closed. Only a press right after the last one is ignored: the second of a double press. */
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
