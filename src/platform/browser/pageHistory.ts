type Entry = { key: string; index: number; url: string | null };
type Step = { committed: Promise<unknown>; finished: Promise<unknown> };
/** The part of the browser's Navigation API that is used here. Older browsers don't have it. */
type BrowserNavigation = {
  currentEntry: Entry | null;
  entries: () => readonly Entry[];
  traverseTo: (key: string) => Step;
};

const getEntryDepth = () => (history.state as { depth: number } | null)?.depth ?? 0;

/**
 * Goes back by this many of the app's own entries. `history.go` would also count the pages that
 * were opened in an iframe, even after it is gone. Returns false if there are not as many entries:
 * a page that is reloaded during a step expects one too many.
 */
function stepBack(count: number): boolean {
  const { navigation } = globalThis as { navigation?: BrowserNavigation };
  if (!navigation) {
    history.go(-count);
    return true;
  }
  const target = navigation.entries()[(navigation.currentEntry?.index ?? 0) - count];
  if (!target || target.url !== navigation.currentEntry?.url) return false;
  const { committed, finished } = navigation.traverseTo(target.key);
  // These reject if another step interrupts this one.
  for (const promise of [committed, finished]) promise.catch(() => undefined);
  return true;
}

let dropFrameEntries: (() => void) | undefined;

/** Call this when an iframe is gone: its pages would use up the next presses of the back button. */
export const removeFrameFromHistory = () => dropFrameEntries?.();

/**
 * Adds a history entry for each screen above the first, so that the browser's back button closes
 * the screen and not the app.
 */
export function syncBrowserHistory(getDepth: () => number, goBack: () => void) {
  let isOwnStep = false;

  /** Call this whenever screens were opened or closed. */
  function sync() {
    // The browser goes back asynchronously. What changes meanwhile is synced afterwards.
    if (isOwnStep) return;
    const missing = getDepth() - getEntryDepth();
    if (missing < 0 && !takeStep(-missing)) history.replaceState({ depth: getDepth() }, '');
    for (let added = 0; added < missing; added++) {
      history.pushState({ depth: getEntryDepth() + 1 }, '');
    }
  }

  function takeStep(count: number) {
    isOwnStep = stepBack(count);
    return isOwnStep;
  }

  function handlePopState() {
    const isPress = !isOwnStep && getEntryDepth() < getDepth();
    isOwnStep = false;
    if (isPress) goBack();
    // The screen may have refused to close.
    setTimeout(sync);
  }

  addEventListener('popstate', handlePopState);
  // Goes back and adds the screen's entry again, which removes all later entries.
  dropFrameEntries = () => {
    if (!isOwnStep && 'navigation' in globalThis && getEntryDepth() > 0) takeStep(1);
  };
  // After a reload, the entries of closed screens are still there.
  sync();
  return { sync, stop: () => removeEventListener('popstate', handlePopState) };
}
