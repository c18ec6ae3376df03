import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTheme } from '../../../theme';
import { getFontFamily } from '../../primitives';

interface FloatingLabelProps {
  text?: string;
  isRaised: boolean;
  isDisabled: boolean;
  left: number;
}

/** Lies where the text will be, and makes room for it. */
export function FloatingLabel({ text, isRaised, isDisabled, left }: FloatingLabelProps) {
  const { colors, fontFamily, fontSize, lineHeight, spacing } = useTheme();
  const place = isRaised
    ? { y: -spacing.spacing100 - 2, size: fontSize.fontSize60, line: lineHeight.lineHeight50 }
    : { y: 0, size: fontSize.fontSize100, line: lineHeight.lineHeight90 };

  const animated = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(place.y, { duration: 150 }) }],
    fontSize: withTiming(place.size, { duration: 150 }),
    lineHeight: withTiming(place.line, { duration: 150 }),
  }));

  return (
    <Animated.Text
      aria-hidden
      allowFontScaling={false}
      numberOfLines={1}
      style={[
        styles.label,
        {
          left,
          right: spacing.spacing100,
          color: colors.grey500,
          backgroundColor: isDisabled ? colors.grey100 : colors.white,
          ...getFontFamily(fontFamily.roboto, 'regular'),
        },
        animated,
      ]}
    >
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', pointerEvents: 'none' },
});
