import type { PressGuard } from './pressGuard.types';

let lastPressed: Element | null = null;

const isGone = (element: Element) =>
  !element.checkVisibility({ visibilityProperty: true }) ||
  element.closest('[inert], [aria-hidden="true"]') !== null;

/**
 * Ignores the second click of a double click if the first has hidden the control: it was not meant
 * for what has appeared there. `detail` counts the clicks in quick succession at one position.
 */
function onClick(event: MouseEvent) {
  if (event.detail > 1 && lastPressed && isGone(lastPressed)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.target instanceof Element) {
    lastPressed = event.target.closest('a, button, input, [tabindex]');
  }
}

if (typeof document !== 'undefined') addEventListener('click', onClick, { capture: true });

/** On web, the listener above is enough. */
export const pressGuard: PressGuard = { listeners: {}, onScreenChange: () => undefined };
