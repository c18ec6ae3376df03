import type { PressGuard } from '@/platform/pressGuard.types';

let pressed: Element | null = null;

const isGone = (part: Element) =>
  !part.checkVisibility({ visibilityProperty: true }) ||
  part.closest('[inert], [aria-hidden="true"]') !== null;

/** Browsers count the clicks that follow one another quickly in one place. */
function hearClick(event: MouseEvent) {
  if (event.detail > 1 && pressed && isGone(pressed)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.target instanceof Element) {
    pressed = event.target.closest('a, button, input, [tabindex]');
  }
}

if (typeof document !== 'undefined') addEventListener('click', hearClick, { capture: true });

/** Also for menus and sheets that close, and so without being told about screens. */
export const pressGuard: PressGuard = { hearScreen: () => undefined, isEarly: () => false };
