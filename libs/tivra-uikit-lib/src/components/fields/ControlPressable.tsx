import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';

import { controlKeys } from './controlKeys';

/**
 * A `Pressable` that also responds to the keyboard. As `hitSlop` has no effect on web, an invisible
 * box extends the touch target instead.
 */
export function ControlPressable({ hitSlop, children, style, ...rest }: PressableProps) {
  return (
    <Pressable
      {...controlKeys}
      {...rest}
      style={(state) => [styles.focusRing, typeof style === 'function' ? style(state) : style]}
    >
      {(state) => (
        <>
          {typeof hitSlop === 'number' && <View style={[styles.reach, { inset: -hitSlop }]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { position: 'absolute' },
  focusRing: { borderRadius: 8, outlineOffset: 4 },
});
