import type { FollowFocus, GiveFocus } from '@/platform/screenFocus.types';

/** Some screens have their title once they have loaded, and a sheet that leads on closes slowly. */
const CHANCES = [500, 1000];

/** A field that wants the focus by itself, or a panel that is open, keeps it. */
function takeFocus(part: HTMLElement | undefined) {
  const { activeElement, body } = document;
  const isLost = activeElement === body || !activeElement?.checkVisibility();
  if (isLost) part?.focus({ preventScroll: true });
}

/** The one in front: a screen that is covered is still there, but not drawn. */
function findTitle(): HTMLElement | undefined {
  const title = [...document.querySelectorAll<HTMLElement>('h1')]
    .filter((one) => one.checkVisibility())
    .at(-1);
  if (title) {
    title.tabIndex = -1;
    title.style.outline = 'none';
  }
  return title;
}

export const followFocus: FollowFocus = ({ isFocused, addListener }) => {
  if (typeof document === 'undefined') return () => undefined;
  let place: HTMLElement | undefined;
  const remember = ({ target }: FocusEvent) => {
    if (isFocused() && target instanceof HTMLElement) place = target;
  };
  const takeBack = () => takeFocus(place?.isConnected ? place : findTitle());
  const takeBackLater = () => CHANCES.forEach((delay) => setTimeout(takeBack, delay));
  const stop = addListener('focus', () => {
    setTimeout(takeBack);
    takeBackLater();
  });
  // What had the focus may make way for something else. A sheet that closes gives it back by itself.
  const changes = new MutationObserver(() => {
    if (!place || place.isConnected || !isFocused()) return;
    place = undefined;
    takeBackLater();
  });
  changes.observe(document.body, { childList: true, subtree: true });
  document.addEventListener('focusin', remember);
  return () => {
    stop();
    changes.disconnect();
    document.removeEventListener('focusin', remember);
  };
};

export const giveFocus: GiveFocus = (part: unknown) => {
  if (typeof document !== 'undefined' && part instanceof HTMLElement) part.focus();
};
