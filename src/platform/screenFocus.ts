import type { FocusElement, ManageScreenFocus } from '@/platform/screenFocus.types';

/** Delays of further attempts: some titles appear only after loading, and sheets close slowly. */
const RETRY_DELAYS = [500, 1000];

/** Doesn't take the focus from anything visible, such as an autofocused field or an open panel. */
function takeFocus(element: HTMLElement | undefined) {
  const { activeElement, body } = document;
  const isLost = activeElement === body || !activeElement?.checkVisibility();
  if (isLost) element?.focus({ preventScroll: true });
}

/** The title of the screen on top: covered screens are still in the DOM, but not visible. */
function findTitle(): HTMLElement | undefined {
  const title = [...document.querySelectorAll<HTMLElement>('h1')]
    .filter((heading) => heading.checkVisibility())
    .at(-1);
  if (title) {
    title.tabIndex = -1;
    title.style.outline = 'none';
  }
  return title;
}

export const manageScreenFocus: ManageScreenFocus = ({ isFocused, addListener }) => {
  if (typeof document === 'undefined') return () => undefined;
  let lastFocused: HTMLElement | undefined;
  const storeFocus = ({ target }: FocusEvent) => {
    if (isFocused() && target instanceof HTMLElement) lastFocused = target;
  };
  const restoreFocus = () => takeFocus(lastFocused?.isConnected ? lastFocused : findTitle());
  const restoreFocusLater = () => RETRY_DELAYS.forEach((delay) => setTimeout(restoreFocus, delay));
  const unsubscribe = addListener('focus', () => {
    setTimeout(restoreFocus);
    restoreFocusLater();
  });
  // The focused element may be replaced. When a sheet closes, it restores the focus itself.
  const observer = new MutationObserver(() => {
    if (!lastFocused || lastFocused.isConnected || !isFocused()) return;
    lastFocused = undefined;
    restoreFocusLater();
  });
  observer.observe(document.body, { childList: true, subtree: true });
  document.addEventListener('focusin', storeFocus);
  return () => {
    unsubscribe();
    observer.disconnect();
    document.removeEventListener('focusin', storeFocus);
  };
};

export const focusElement: FocusElement = (element: unknown) => {
  if (typeof document !== 'undefined' && element instanceof HTMLElement) element.focus();
};
