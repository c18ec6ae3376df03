import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { RadioControllerContext } from './RadioControllerContext';

export interface RadiosProviderProps {
  children?: ReactNode;
  /** The initial value; later changes are ignored. */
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

  // Wrapped, as React would call a function value as an updater.
  const setValue = (next: unknown) => setStoredValue(() => next);
  return (
    <View role="radiogroup" style={{ display: 'contents' }}>
      <RadioControllerContext value={{ value, disable, setValue, setDisable }}>
        {children}
      </RadioControllerContext>
    </View>
  );
}
