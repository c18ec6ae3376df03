import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Snackbar } from './Snackbar';
import { SnackbarContext, type SnackbarOptions } from './SnackbarContext';
import { useMessages } from './useMessages';

interface SnackbarProviderProps {
  /** Identifies who the messages are for: a change removes them. */
  resetKey?: unknown;
  children?: ReactNode;
}

/** Shows one message at a time over its children. A new message replaces the current one. */
export function SnackbarProviderV2({ resetKey, children }: SnackbarProviderProps) {
  const { messages, show, hide } = useMessages<SnackbarOptions & { message: string }>(resetKey);
  const current = messages.at(-1);

  const showSnackbar = (message: string, options?: SnackbarOptions) =>
    void show({ ...options, message });

  return (
    <SnackbarContext value={{ showSnackbar }}>
      <View style={{ flex: 1 }}>
        {children}
        {current && (
          <Snackbar
            key={current.id}
            {...current}
            onEnd={() => messages.forEach(({ id }) => hide(id))}
          />
        )}
      </View>
    </SnackbarContext>
  );
}
