import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTheme } from '../../../theme';
import { getFontFamily } from '../../primitives';

interface SelectFloatingTextProps {
  placeholder?: string;
  label?: string;
  isDisabled: boolean;
}

/** The placeholder, which rises to make room for the picked item. */
export function SelectFloatingText({ placeholder, label, isDisabled }: SelectFloatingTextProps) {
  const { colors, fontFamily, fontSize, lineHeight, spacing } = useTheme();
  const isPicked = label !== undefined;
  const font = getFontFamily(fontFamily.roboto, 'regular');
  const place = isPicked
    ? { y: -spacing.spacing100, size: fontSize.fontSize60, line: lineHeight.lineHeight50 }
    : { y: 0, size: fontSize.fontSize100, line: lineHeight.lineHeight90 };

  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(place.y, { duration: 150 }) }],
    fontSize: withTiming(place.size, { duration: 150 }),
    lineHeight: withTiming(place.line, { duration: 150 }),
  }));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isPicked ? 1 : 0) }));

  return (
    <View style={styles.area}>
      <View style={styles.middle}>
        <Animated.Text
          numberOfLines={1}
          allowFontScaling={false}
          style={[{ color: colors.grey500, ...font }, rise]}
        >
          {placeholder}
        </Animated.Text>
      </View>
      <Animated.Text
        numberOfLines={1}
        ellipsizeMode="clip"
        allowFontScaling={false}
        style={[
          {
            marginBottom: spacing.spacing100,
            fontSize: fontSize.fontSize100,
            lineHeight: lineHeight.lineHeight75,
            color: isDisabled ? colors.grey500 : colors.grey800,
            ...font,
          },
          fade,
        ]}
      >
        {label}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, height: '100%', justifyContent: 'flex-end' },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
