import { useCallback, useRef, useState } from 'react';

import type { SnackbarEntry } from './snackbarTypes';

/** The bars of one manager, oldest first. Ids are never reused. */
export function useSnackbarList() {
  const [snackbars, setSnackbars] = useState<readonly SnackbarEntry[]>([]);
  const nextId = useRef(0);

  // Screens list both functions among the dependencies of their effects: they must not change.
  const show = useCallback((entry: Omit<SnackbarEntry, 'id'>) => {
    const id = nextId.current++;
    setSnackbars((shown) => [...shown, { ...entry, id }]);
    return id;
  }, []);

  const hide = useCallback((id?: number) => {
    setSnackbars((shown) => withoutSnackbar(shown, id));
  }, []);

  return { snackbars, show, hide };
}

function withoutSnackbar(shown: readonly SnackbarEntry[], id?: number) {
  const leaving = id ?? shown.at(-1)?.id;
  const left = shown.filter((entry) => entry.id !== leaving);
  return left.length === shown.length ? shown : left;
}
