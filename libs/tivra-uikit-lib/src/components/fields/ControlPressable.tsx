import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';

import { pressWithSpace } from './pressWithSpace';

/** In a browser `hitSlop` does nothing: a clear box reaches as far out instead. */
export function ControlPressable({ hitSlop, children, ...rest }: PressableProps) {
  return (
    <Pressable {...pressWithSpace} {...rest}>
      {(state) => (
        <>
          {typeof hitSlop === 'number' && <View style={[styles.reach, { inset: -hitSlop }]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ reach: { position: 'absolute' } });
