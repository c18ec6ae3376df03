/** The transitions between screens on a phone. */
export type ScreenTransition = 'push' | 'pop' | 'rise' | 'sink' | 'fade';

/** How long the old screen stays while the new one is still loading. */
const MAX_WAIT = 250;
const timing = { duration: 220, easing: 'cubic-bezier(0.2, 0.6, 0.2, 1)', fill: 'both' } as const;

const inPlace = { transform: 'none' };
const beyondRight = { transform: 'translateX(100%)' };
const shiftedLeft = { transform: 'translateX(-25%)' };
const beyondBottom = { transform: 'translateY(100%)' };

/** Where the new screen comes from, and where the old one goes. */
const transitions: Record<
  ScreenTransition,
  { from: Keyframe; to: Keyframe; isOldAbove?: boolean }
> = {
  push: { from: beyondRight, to: shiftedLeft },
  pop: { from: shiftedLeft, to: beyondRight, isOldAbove: true },
  rise: { from: beyondBottom, to: inPlace },
  sink: { from: inPlace, to: beyondBottom, isOldAbove: true },
  fade: { from: { opacity: 0 }, to: inPlace },
};

export const SCREENS_CLASS = 'tivra-screens';

/**
 * Covered screens stay in the layout, as on phones: with `display: none`, their lists would lose
 * their size, start over and replay their entrance. `visibility` alone isn't enough: elements that
 * have played an entrance are explicitly visible, and could still be reached.
 */
export function keepCoveredScreensInLayout(): void {
  const style = document.createElement('style');
  style.textContent = `
.${SCREENS_CLASS}{position:relative;display:flex;flex:1;flex-direction:column;min-height:0;overflow:hidden}
.${SCREENS_CLASS}>:last-child>[aria-hidden=true]{display:flex!important;visibility:hidden;content-visibility:hidden}`;
  document.head.append(style);
}

export const canAnimateScreens = () =>
  'animate' in Element.prototype && !matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * Call this while the old screen is still shown, and the returned function once the new one
 * is in the DOM.
 */
export function startScreenTransition(transition: ScreenTransition, old: HTMLElement) {
  const { from, to, isOldAbove } = transitions[transition];
  const putBackOld = captureOldScreen(old, isOldAbove);

  /** Shows the transition. Returns a function that ends it early. */
  return function show(opened: HTMLElement): () => void {
    const isRemoved = !old.isConnected;
    if (isRemoved) putBackOld();
    Object.assign(old.style, { visibility: 'visible', contentVisibility: 'visible' });
    old.inert = true;

    const entrance = opened.animate([{ ...from, offset: 0 }], timing);
    const animations = [entrance, old.animate([{ ...to, offset: 1 }], timing)];
    let isOver = false;
    function end() {
      isOver = true;
      for (const animation of animations) animation.cancel();
      old.inert = false;
      Object.assign(old.style, { visibility: '', contentVisibility: '' });
      if (isRemoved) old.remove();
    }
    for (const animation of animations) animation.pause();
    void waitUntilLoaded(opened).then(() => {
      if (isOver) return;
      for (const animation of animations) animation.play();
      entrance.onfinish = end;
    });
    return end;
  };
}

/** Elements that are removed from the DOM lose their scroll position. */
function captureOldScreen(screen: HTMLElement, isOnTop = false): () => void {
  const stack = screen.parentElement;
  const scrolled = [...screen.querySelectorAll('*')]
    .map((element) => ({ element, scrollLeft: element.scrollLeft, scrollTop: element.scrollTop }))
    .filter(({ scrollLeft, scrollTop }) => scrollLeft || scrollTop);
  return () => {
    if (isOnTop) stack?.append(screen);
    else stack?.prepend(screen);
    for (const { element, ...position } of scrolled) Object.assign(element, position);
    skipEnteringAnimations(screen);
  };
}

/** Elements that return to the DOM would replay their entrance. */
function skipEnteringAnimations(screen: HTMLElement) {
  for (const animation of screen.getAnimations({ subtree: true })) {
    if (animation.effect?.getComputedTiming().endTime !== Infinity) animation.finish();
  }
}

async function waitUntilLoaded(screen: HTMLElement) {
  const end = performance.now() + MAX_WAIT;
  while (isLoading(screen) && performance.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

function isLoading(screen: HTMLElement): boolean {
  const frame = screen.getBoundingClientRect();
  const isInView = (element: Element) => {
    const { top, bottom, height } = element.getBoundingClientRect();
    return height > 0 && bottom > frame.top && top < frame.bottom;
  };
  return (
    document.fonts.status === 'loading' ||
    [...screen.querySelectorAll('[role=progressbar]')].some(isInView) ||
    [...screen.querySelectorAll('img')].some((image) => !image.complete && isInView(image))
  );
}
