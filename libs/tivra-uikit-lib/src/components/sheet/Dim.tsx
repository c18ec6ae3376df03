import { useContext, type ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { ControlLabelsContext } from '../../ControlLabelsContext';

interface DimProps extends Omit<ComponentProps<typeof Animated.View>, 'children'> {
  onPress: () => void;
}

/** Lies between the screen and what has opened over it, and closes that when pressed. */
export function Dim({ onPress, style, ...rest }: DimProps) {
  const { close } = useContext(ControlLabelsContext);
  return (
    <Animated.View style={[styles.dim, style]} {...rest}>
      <Pressable
        role="button"
        aria-label={close}
        tabIndex={-1}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(13, 6, 55, 0.5)' },
});
