import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { useTheme } from '../../theme';

const SIZE = 8;
/** The fill overlaps its ring by a point on each side, so that no seam shows between them. */
const FILL_SIZE = SIZE + 2;

export interface PaginationItemProps {
  index: number;
  length: number;
  /** Carousel progress in pages. Without it, the dot is filled and static. */
  animValue?: SharedValue<number>;
  backgroundColor?: string;
  /** The fill slides up and down. */
  isRotate?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Offset of a dot's fill from its ring. */
export function fillOffset(progress: number, index: number, length: number) {
  'worklet';
  // When looping, the last page leads back to the first.
  const page = index === 0 && progress > length - 1 ? length : index;
  return Math.min(Math.max(progress - page, -1), 1) * SIZE;
}

/** Page dot whose fill slides towards the next one. */
export function PaginationItem({
  index,
  length,
  animValue,
  backgroundColor,
  isRotate = false,
  containerStyle,
}: PaginationItemProps) {
  const { borders, colors } = useTheme();
  const slide = useAnimatedStyle(() => {
    const offset = animValue ? fillOffset(animValue.get(), index, length) : 0;
    return { transform: [{ translateX: (offset * FILL_SIZE) / SIZE }] };
  });
  return (
    <View
      style={[
        styles.ring,
        { borderWidth: borders.borderRegular, borderColor: colors.mainBackground },
        isRotate && styles.turned,
        containerStyle,
      ]}
    >
      <Animated.View style={[styles.fill, { backgroundColor }, slide]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  turned: { transform: [{ rotate: '90deg' }] },
  fill: { position: 'absolute', inset: -1, borderRadius: SIZE / 2 },
});
