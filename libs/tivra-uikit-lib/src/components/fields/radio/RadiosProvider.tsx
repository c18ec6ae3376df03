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
  disable: disableProp,
}: RadiosProviderProps) {
  const [value, setStoredValue] = useState(() => controlValue);
  const [disable, setDisable] = useState(disableProp ?? false);
  const [lastDisableProp, setLastDisableProp] = useState(disableProp);
  if (disableProp !== lastDisableProp) {
    setLastDisableProp(disableProp);
    if (disableProp !== undefined) setDisable(disableProp);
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
