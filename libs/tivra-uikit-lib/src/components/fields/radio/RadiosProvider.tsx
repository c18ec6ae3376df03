import { useEffect, useMemo, useState, type ReactNode } from 'react';

import { RadioControllerContext } from './RadioControllerContext';

export interface RadiosProviderProps {
  children?: ReactNode;
  /** The group's value to begin with; later changes are not followed. */
  controlValue?: unknown;
  onChange?: (value: unknown) => void;
  disable?: boolean;
}

export function RadiosProvider({
  children,
  controlValue,
  onChange,
  disable: wanted,
}: RadiosProviderProps) {
  const [value, setStoredValue] = useState(() => controlValue);
  const [disable, setDisable] = useState(wanted ?? false);
  const [followed, setFollowed] = useState(wanted);
  if (wanted !== followed) {
    setFollowed(wanted);
    if (wanted !== undefined) setDisable(wanted);
  }

  useEffect(() => {
    onChange?.(value);
  }, [value, onChange]);

  // Every radio of the group draws again when this changes, so it must not change without need.
  const controller = useMemo(
    () => ({
      value,
      disable,
      // A function as value would be taken for an updater.
      setValue: (next: unknown) => setStoredValue(() => next),
      setDisable,
    }),
    [value, disable],
  );
  return <RadioControllerContext value={controller}>{children}</RadioControllerContext>;
}
