import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Duration of the opening animation of screens and panels, in milliseconds. */
export const OPENING_DURATION = 400;

/** React Native internals: the handle of a native view holds its props. */
type NativeView = HostInstance & { __internalInstanceHandle?: { memoizedProps?: RenderedProps } };
type RenderedProps = { accessible?: boolean };

export type Press = { target: unknown };

let lastPressed: NativeView | undefined;
/** The controls that have opened the panels over this screen, the latest last. */
let openers: NativeView[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

export function recordPress({ target }: Press) {
  lastPressed = target as NativeView;
}

export function forgetOpeners() {
  lastPressed = undefined;
  openers = [];
}

/** Moves the screen reader to a panel that has opened. */
export function focusPanel(panel: { current: HostInstance | null }) {
  if (lastPressed) openers.push(lastPressed);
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
function focusAfterAnimation(findView: () => HostInstance | null | undefined) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    const view = findView();
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, OPENING_DURATION);
}

/** The outermost accessible parent: screen readers can't focus what is inside, such as an icon. */
function findControl(view: NativeView): NativeView {
  let control = view;
  let ancestor: NativeView | null = view;
  while (ancestor) {
    if (ancestor.__internalInstanceHandle?.memoizedProps?.accessible) control = ancestor;
    ancestor = ancestor.parentElement as NativeView | null;
  }
  return control;
}
