const getEntryDepth = () => (history.state as { depth: number } | null)?.depth ?? 0;

/**
 * Gives each screen above the first an entry in the browser's history, so that its own back button
 * leaves the screen and not the app.
 */
export function followScreens(getDepth: () => number, goBack: () => void) {
  let isOwnStep = false;

  /** Call it whenever screens have come or gone. */
  function match() {
    // The browser takes a step later; what changes meanwhile is matched after it.
    if (isOwnStep) return;
    const missing = getDepth() - getEntryDepth();
    isOwnStep = missing < 0;
    if (isOwnStep) history.go(missing);
    for (let added = 0; added < missing; added++) {
      history.pushState({ depth: getEntryDepth() + 1 }, '');
    }
  }

  function hearStep() {
    const isPress = !isOwnStep && getEntryDepth() < getDepth();
    isOwnStep = false;
    if (isPress) goBack();
    // The screen may have refused to go.
    setTimeout(match);
  }

  addEventListener('popstate', hearStep);
  // A page that was loaded anew keeps the entries of screens that are gone.
  match();
  return { match, end: () => removeEventListener('popstate', hearStep) };
}
