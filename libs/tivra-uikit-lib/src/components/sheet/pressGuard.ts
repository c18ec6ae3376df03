import type { PressGuard } from './pressGuard.types';

let pressed: Element | null = null;

const isGone = (part: Element) =>
  !part.checkVisibility({ visibilityProperty: true }) ||
  part.closest('[inert], [aria-hidden="true"]') !== null;

/** `detail` counts the clicks in quick succession at the same position. */
function onClick(event: MouseEvent) {
  if (event.detail > 1 && pressed && isGone(pressed)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.target instanceof Element) {
    pressed = event.target.closest('a, button, input, [tabindex]');
  }
}

if (typeof document !== 'undefined') addEventListener('click', onClick, { capture: true });

/** On web, the listener above needs no notice of what opens and closes. */
export const pressGuard: PressGuard = { listeners: {}, onScreenChange: () => undefined };
