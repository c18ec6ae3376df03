import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Snackbar } from './Snackbar';
import { SnackbarContext, type SnackbarOptions } from './SnackbarContext';

interface Shown extends SnackbarOptions {
  id: number;
  message: string;
}

/** Shows one message at a time over everything inside; a new one takes the place of the last. */
export function SnackbarProviderV2({ children }: { children?: ReactNode }) {
  const [shown, setShown] = useState<Shown>();

  const showSnackbar = (message: string, options?: SnackbarOptions) =>
    setShown((last) => ({ ...options, message, id: (last?.id ?? 0) + 1 }));

  return (
    <SnackbarContext value={{ showSnackbar }}>
      <View style={{ flex: 1 }}>
        {children}
        {shown && (
          <Snackbar
            key={shown.id}
            {...shown}
            onEnd={() => setShown((last) => (last?.id === shown.id ? undefined : last))}
          />
        )}
      </View>
    </SnackbarContext>
  );
}
