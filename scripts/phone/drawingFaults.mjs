import { flatten, isScreen } from './views.mjs';

const isStack = ({ name }) => name === 'RNSScreenStack';
/** Its open screen may not be swiped away. */
const isKept = (stack) => stack.children.at(-1)?.props.gestureEnabled === false;

/**
 * What goes wrong on phones, and in which view that can be seen. `on` names the system where only one of them
 * does it.
 */
const faults = [
  {
    // React Native's own pictures, unlike those of expo-image, can be no drawings.
    text: 'A picture stays blank',
    isIn: ({ name, props }) =>
      name === 'RCTImageView' && props.source?.some(({ uri }) => uri?.endsWith('.svg')),
  },
  {
    // React Native hands a touch that nobody takes on to whatever has opened the layer, such as a card.
    text: 'A press beside the buttons of a layer reaches what has opened it',
    isIn: ({ name, children }) =>
      name === 'RNSFullWindowOverlay' &&
      !children.every(({ handle }) => handle.memoizedProps.onStartShouldSetResponder?.()),
  },
  {
    // An iPhone shows no second one, and none over a page of the system: it does not say so.
    on: 'ios',
    text: 'It may refuse a Modal: take a ModalLayer',
    isIn: ({ name }) => name === 'RCTModalHostView',
  },
  {
    // An iPhone asks each stack by itself, the outer one too, whether its open screen may go.
    on: 'ios',
    text: 'A screen that must stay is swiped away with the stack around it',
    isIn: (view) =>
      isStack(view) &&
      view.children.length > 1 &&
      !isKept(view) &&
      flatten(view.children.at(-1)).some((inner) => isStack(inner) && isKept(inner)),
  },
  {
    // An iPhone hides a box that a shortened text has no room for, and all that it later makes from the same view.
    on: 'ios',
    text: 'A box in a shortened text hides other parts',
    isIn: (view) =>
      view.name === 'RCTText' &&
      view.props.numberOfLines > 0 &&
      flatten(view).some(({ name }) => name === 'RCTView'),
  },
  {
    // Android gives a press on what stands out of its box also to what lies beneath, such as a field.
    on: 'android',
    text: 'A press reaches what lies beneath it, too',
    isIn: ({ props, children }) =>
      props.pointerEvents === 'box-none' && props.height === 0 && children.length > 0,
  },
];

/** A phone leaves out a box that does nothing. Once it does something, all that it holds moves into it. */
const isLeftOut = ({ name, props }) =>
  name === 'RCTView' &&
  props.collapsable !== false &&
  !props.accessible &&
  !props.accessibilityElementsHidden &&
  (props.opacity ?? 1) === 1 &&
  !['none', 'box-only'].includes(props.pointerEvents) &&
  props.overflow !== 'hidden';

/** Ends the app for what it has drawn wrongly. When a real phone is stricter, add the fault above. */
export function createDrawingCheck({ isIphone, endApp }) {
  const system = isIphone ? 'ios' : 'android';
  const own = faults.filter(({ on = system }) => on === system);
  let leftOut = new Map();

  return function check(views) {
    const fault = own.find(({ isIn }) => views.some(isIn));
    if (fault) endApp(fault.text);
    const hasChanged = (view) => leftOut.has(view.tag) && leftOut.get(view.tag) !== isLeftOut(view);
    if (views.some((view) => hasChanged(view) && flatten(view).some(isScreen))) {
      endApp('Its screens flash: a box around them now does something, or no longer');
    }
    leftOut = new Map(views.map((view) => [view.tag, isLeftOut(view)]));
  };
}
