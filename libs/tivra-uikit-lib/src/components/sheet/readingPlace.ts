import { AccessibilityInfo, type HostInstance } from 'react-native';

/** How long screens and panels move when they open, in milliseconds. */
export const ARRIVAL = 400;

/** React Native keeps the properties of each view beside it. */
type Part = HostInstance & { __internalInstanceHandle?: { memoizedProps?: Drawn } };
type Drawn = { accessible?: boolean };

export type Press = { target: unknown };

let pressed: Part | undefined;
/** The controls that have opened the panels over this screen, the latest last. */
let openers: Part[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

export function hearPress({ target }: Press) {
  pressed = target as Part;
}

export function forgetOpeners() {
  pressed = undefined;
  openers = [];
}

/** Moves the screen reader to a panel that has opened. */
export function readPanel(panel: { current: HostInstance | null }) {
  if (pressed) openers.push(pressed);
  readLater(() => panel.current);
}

/**
 * Moves the screen reader back to what has opened the panel. If that is gone, as a menu's entry may be, one
 * further.
 */
export function readOpener() {
  readLater(() => {
    openers = openers.filter(({ isConnected }) => isConnected);
    const opener = openers.pop();
    return opener && findControl(opener);
  });
}

/** Waits until the new place is visible: before, it cannot take the focus. */
function readLater(find: () => HostInstance | null | undefined) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const place = find();
    if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
  }, ARRIVAL);
}

/** The outermost button around what was pressed: screen readers do not know its parts, such as its icon. */
function findControl(part: Part): Part {
  let control = part;
  for (let outer: Part | null = part; outer; outer = outer.parentElement as Part | null) {
    if (outer.__internalInstanceHandle?.memoizedProps?.accessible) control = outer;
  }
  return control;
}
