import { flatten, isScreen } from './views.mjs';

const isStack = ({ name }) => name === 'RNSScreenStack';
/** Whether the top screen disables the swipe back. */
const isKept = (stack) => stack.children.at(-1)?.props.gestureEnabled === false;

/** Views that go wrong on phones. `on` is set if only one system has the fault. */
const faults = [
  {
    // Unlike expo-image, React Native's own image cannot show SVGs.
    text: 'an SVG image stays blank',
    isIn: ({ name, props }) =>
      name === 'RCTImageView' && props.source?.some(({ uri }) => uri?.endsWith('.svg')),
  },
  {
    // An unhandled touch bubbles up to the component that opened the layer, such as a card.
    text: 'a press on an overlay reaches the component that opened it',
    isIn: ({ name, children }) =>
      name === 'RNSFullWindowOverlay' &&
      !children.every(({ handle }) => handle.memoizedProps.onStartShouldSetResponder?.()),
  },
  {
    // iOS silently refuses a second modal, or one over a system page.
    on: 'ios',
    text: 'iOS may refuse this Modal: use ModalLayer',
    isIn: ({ name }) => name === 'RCTModalHostView',
  },
  {
    // iOS asks each stack separately whether its top screen may be dismissed, also the outer one.
    on: 'ios',
    text: 'swiping back on the outer stack dismisses a screen that forbids it',
    isIn: (view) =>
      isStack(view) &&
      view.children.length > 1 &&
      !isKept(view) &&
      flatten(view.children.at(-1)).some((inner) => isStack(inner) && isKept(inner)),
  },
  {
    // iOS hides a view that truncated text has no room for, and all later ones that reuse it.
    on: 'ios',
    text: 'a view inside truncated text hides other views',
    isIn: (view) =>
      view.name === 'RCTText' &&
      view.props.numberOfLines > 0 &&
      flatten(view).some(({ name }) => name === 'RCTView'),
  },
  {
    // Android looks up the gesture module as soon as the root view mounts.
    on: 'android',
    text: 'GestureHandlerRootView has no module ID',
    isIn: ({ name, props }) => name === 'RNGestureHandlerRootView' && props.moduleId === undefined,
  },
  {
    // Android also delivers a press on overflowing content to what is beneath it, such as a field.
    on: 'android',
    text: 'a press also reaches the view beneath',
    isIn: ({ props, children }) =>
      props.pointerEvents === 'box-none' && props.height === 0 && children.length > 0,
  },
];

/** View flattening drops a view without effect. Once it has one, its children move into it. */
const isLeftOut = ({ name, props }) =>
  name === 'RCTView' &&
  props.collapsable !== false &&
  !props.accessible &&
  !props.accessibilityElementsHidden &&
  (props.opacity ?? 1) === 1 &&
  !['none', 'box-only'].includes(props.pointerEvents) &&
  props.overflow !== 'hidden';

/** Ends the app if it renders a fault. Add whatever real phones refuse to `faults`. */
export function createDrawingCheck({ isIphone, endApp }) {
  const system = isIphone ? 'ios' : 'android';
  const own = faults.filter(({ on = system }) => on === system);
  let leftOut = new Map();

  return function check(views) {
    const fault = own.find(({ isIn }) => views.some(isIn));
    if (fault) endApp(fault.text);
    const hasChanged = (view) => leftOut.has(view.tag) && leftOut.get(view.tag) !== isLeftOut(view);
    if (views.some((view) => hasChanged(view) && flatten(view).some(isScreen))) {
      endApp('its screens flicker: the flattening of a view around them has changed');
    }
    leftOut = new Map(views.map((view) => [view.tag, isLeftOut(view)]));
  };
}
