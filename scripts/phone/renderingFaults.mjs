import { flatten, isScreen } from './views.mjs';

const isStack = ({ name }) => name === 'RNSScreenStack';
/** Whether the top screen disables the swipe back. */
const forbidsSwipe = (stack) => stack.children.at(-1)?.props.gestureEnabled === false;

/** Views that misbehave on phones. `on` is set if only one system has the fault. */
const faults = [
  {
    // Unlike expo-image, React Native's own image cannot show SVGs.
    text: 'an SVG image stays blank',
    matches: ({ name, props }) =>
      name === 'RCTImageView' && props.source?.some(({ uri }) => uri?.endsWith('.svg')),
  },
  {
    // An unhandled touch bubbles up to the component that opened the layer, such as a card.
    text: 'a press on an overlay reaches the component that opened it',
    matches: ({ name, children }) =>
      name === 'RNSFullWindowOverlay' &&
      !children.every(({ handle }) => handle.memoizedProps.onStartShouldSetResponder?.()),
  },
  {
    // iOS silently refuses a second modal, or one over a system page.
    on: 'ios',
    text: 'iOS may refuse this Modal: use ModalLayer',
    matches: ({ name }) => name === 'RCTModalHostView',
  },
  {
    // iOS asks each stack separately whether its top screen may be dismissed, also the outer one.
    on: 'ios',
    text: 'swiping back on the outer stack dismisses a screen that forbids it',
    matches: (view) =>
      isStack(view) &&
      view.children.length > 1 &&
      !forbidsSwipe(view) &&
      flatten(view.children.at(-1)).some((inner) => isStack(inner) && forbidsSwipe(inner)),
  },
  {
    // iOS hides a view that truncated text has no room for, and all later ones that reuse it.
    on: 'ios',
    text: 'a view inside truncated text hides other views',
    matches: (view) =>
      view.name === 'RCTText' &&
      view.props.numberOfLines > 0 &&
      flatten(view).some(({ name }) => name === 'RCTView'),
  },
  {
    // Android looks up the gesture module as soon as the root view mounts.
    on: 'android',
    text: 'GestureHandlerRootView has no module ID',
    matches: ({ name, props }) =>
      name === 'RNGestureHandlerRootView' && props.moduleId === undefined,
  },
  {
    // Android also delivers a press on overflowing content to what is beneath it, such as a field.
    on: 'android',
    text: 'a press also reaches the view beneath',
    matches: ({ props, children }) =>
      props.pointerEvents === 'box-none' && props.height === 0 && children.length > 0,
  },
];

/**
 * React Native creates no native view for one without an effect ("view flattening"). Once the view
 * has an effect, its children move into a new native view.
 */
const isFlattened = ({ name, props }) =>
  name === 'RCTView' &&
  props.collapsable !== false &&
  !props.accessible &&
  !props.accessibilityElementsHidden &&
  (props.opacity ?? 1) === 1 &&
  !['none', 'box-only'].includes(props.pointerEvents) &&
  props.overflow !== 'hidden';

/** Kills the app if it renders one of the faults. If a real phone has another one, add it above. */
export function createRenderingCheck({ isIphone, killApp }) {
  const system = isIphone ? 'ios' : 'android';
  const systemFaults = faults.filter(({ on = system }) => on === system);
  /** By tag, in the last frame. */
  let wasFlattened = new Map();

  return function check(views) {
    const fault = systemFaults.find(({ matches }) => views.some(matches));
    if (fault) killApp(fault.text);
    const hasChanged = (view) =>
      wasFlattened.has(view.tag) && wasFlattened.get(view.tag) !== isFlattened(view);
    if (views.some((view) => hasChanged(view) && flatten(view).some(isScreen))) {
      killApp('its screens flicker: the flattening of a view around them has changed');
    }
    wasFlattened = new Map(views.map((view) => [view.tag, isFlattened(view)]));
  };
}
