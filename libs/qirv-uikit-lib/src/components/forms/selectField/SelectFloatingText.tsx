import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTransition } from '@tivra-uikit/components/motion/useTransition';
import { useFontScale } from '@tivra-uikit/utils/largerText';

import { useTheme } from '../../../theme';
import { getFontFamily } from '../../primitives';

interface SelectFloatingTextProps {
  placeholder?: string;
  label?: string;
  isDisabled: boolean;
}

/** Placeholder that moves up to make room for the selected item. */
export function SelectFloatingText({ placeholder, label, isDisabled }: SelectFloatingTextProps) {
  const { colors, fontSize, lineHeight, spacing } = useTheme();
  const fontScale = useFontScale();
  const hasSelection = label !== undefined;
  const font = getFontFamily('Inter', 'regular');
  const placeholderStyle = hasSelection
    ? {
        fontSize: fontSize.fontSize60,
        lineHeight: lineHeight.lineHeight50,
        transform: [{ translateY: -spacing.spacing100 * fontScale }],
      }
    : {
        fontSize: fontSize.fontSize100,
        lineHeight: lineHeight.lineHeight90,
        transform: [{ translateY: 0 }],
      };

  const rise = useTransition(150, 'transform', 'fontSize', 'lineHeight');
  const fade = useTransition(300, 'opacity');

  return (
    <View style={styles.area}>
      <View style={styles.middle}>
        <Animated.Text
          numberOfLines={1}
          style={[{ color: colors.grey600, ...placeholderStyle, ...font }, rise]}
        >
          {placeholder}
        </Animated.Text>
      </View>
      <Animated.Text
        numberOfLines={1}
        ellipsizeMode="clip"
        style={[
          {
            marginBottom: spacing.spacing100 * fontScale,
            fontSize: fontSize.fontSize100,
            lineHeight: lineHeight.lineHeight75,
            opacity: hasSelection ? 1 : 0,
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
