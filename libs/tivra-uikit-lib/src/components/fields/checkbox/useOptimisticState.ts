import { useState } from 'react';

import type { CheckboxState } from './checkboxColors';

const isSame = (a: CheckboxState, b: CheckboxState) =>
  a.checked === b.checked &&
  a.indeterminate === b.indeterminate &&
  a.error === b.error &&
  a.disabled === b.disabled;

/** Shows a press immediately, until the caller's props change. */
export function useOptimisticState(state: CheckboxState) {
  const [lastState, setLastState] = useState(state);
  const [shown, setShown] = useState(state);
  const hasChanged = !isSame(lastState, state);
  if (hasChanged) {
    setLastState(state);
    setShown(state);
  }
  const showToggled = () =>
    setShown({ ...state, checked: !state.checked, indeterminate: false, error: false });
  return [hasChanged ? state : shown, showToggled] as const;
}
