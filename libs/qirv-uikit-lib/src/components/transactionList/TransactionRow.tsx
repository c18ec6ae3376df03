import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { View } from '../primitives';

interface TransactionRowProps {
  onPress?: () => void;
  children: ReactNode;
}

/** A row is a button only where a press does something. */
export function TransactionRow({ onPress, children }: TransactionRowProps) {
  if (!onPress) return <View width="100%">{children}</View>;
  return (
    <Pressable role="button" onPress={onPress}>
      {children}
    </Pressable>
  );
}
