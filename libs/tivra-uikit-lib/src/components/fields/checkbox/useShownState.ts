import { useState } from 'react';

import type { CheckboxState } from './checkboxColors';

const isSame = (a: CheckboxState, b: CheckboxState) =>
  a.checked === b.checked &&
  a.indeterminate === b.indeterminate &&
  a.error === b.error &&
  a.disabled === b.disabled;

/** Optimistic state: a press shows immediately, and the caller's next change overrides it. */
export function useShownState(given: CheckboxState) {
  const [answered, setAnswered] = useState(given);
  const [shown, setShown] = useState(given);
  const isNews = !isSame(answered, given);
  if (isNews) {
    setAnswered(given);
    setShown(given);
  }
  const showPress = () =>
    setShown({ ...given, checked: !given.checked, indeterminate: false, error: false });
  return [isNews ? given : shown, showPress] as const;
}
