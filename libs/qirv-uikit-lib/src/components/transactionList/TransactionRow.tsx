import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme';

interface TransactionRowProps {
  onPress?: () => void;
  children: ReactNode;
}

/** Only a button if `onPress` is set. */
export function TransactionRow({ onPress, children }: TransactionRowProps) {
  const { colors } = useTheme();
  const background = { backgroundColor: colors.white };
  if (!onPress) return <View style={background}>{children}</View>;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [background, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
});
