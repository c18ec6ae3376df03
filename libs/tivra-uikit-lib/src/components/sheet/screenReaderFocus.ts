import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Duration of the opening animation of screens and panels, in milliseconds. */
export const OPENING_DURATION = 400;

/** React Native internals: the handle of a native view holds its props. */
type Part = HostInstance & { __internalInstanceHandle?: { memoizedProps?: Drawn } };
type Drawn = { accessible?: boolean };

export type Press = { target: unknown };

let pressed: Part | undefined;
/** The controls that have opened the panels over this screen, the latest last. */
let openers: Part[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

export function recordPress({ target }: Press) {
  pressed = target as Part;
}

export function forgetOpeners() {
  pressed = undefined;
  openers = [];
}

/** Moves the screen reader to a panel that has opened. */
export function focusPanel(panel: { current: HostInstance | null }) {
  if (pressed) openers.push(pressed);
  focusAfterAnimation(() => panel.current);
}

/**
 * Moves the screen reader's focus back to the control that opened the panel, or the one before if
 * it has unmounted, such as a menu item.
 */
export function restoreFocus() {
  focusAfterAnimation(() => {
    openers = openers.filter(({ isConnected }) => isConnected);
    const opener = openers.pop();
    return opener && findControl(opener);
  });
}

/** Waits for the animation, as an invisible view can't take the focus. */
function focusAfterAnimation(find: () => HostInstance | null | undefined) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const place = find();
    if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
  }, OPENING_DURATION);
}

/** The outermost accessible parent: screen readers can't focus what is inside, such as an icon. */
function findControl(part: Part): Part {
  let control = part;
  for (let outer: Part | null = part; outer; outer = outer.parentElement as Part | null) {
    if (outer.__internalInstanceHandle?.memoizedProps?.accessible) control = outer;
  }
  return control;
}
