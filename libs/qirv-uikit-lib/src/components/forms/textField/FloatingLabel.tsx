import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTransition } from '@tivra-uikit/components/motion/useTransition';
import { useFontScale } from '@tivra-uikit/utils/largerText';

import { useTheme } from '../../../theme';
import { getFontFamily } from '../../primitives';

interface FloatingLabelProps {
  text?: string;
  isRaised: boolean;
  isDisabled: boolean;
  left: number;
  right: number;
}

/** Placeholder that moves up when the field is focused or filled in. */
export function FloatingLabel({ text, isRaised, isDisabled, left, right }: FloatingLabelProps) {
  const fontScale = useFontScale();
  const { colors, fontSize, lineHeight, spacing } = useTheme();
  const labelStyle = isRaised
    ? {
        fontSize: fontSize.fontSize60,
        lineHeight: lineHeight.lineHeight50,
        transform: [{ translateY: -(spacing.spacing100 + 2) * fontScale }],
      }
    : {
        fontSize: fontSize.fontSize100,
        lineHeight: lineHeight.lineHeight90,
        transform: [{ translateY: 0 }],
      };

  const rise = useTransition(150, 'transform', 'fontSize', 'lineHeight');

  return (
    <Animated.Text
      aria-hidden
      // An empty field has room for two lines.
      numberOfLines={isRaised ? 1 : 2}
      style={[
        styles.label,
        {
          left,
          right,
          color: colors.grey600,
          backgroundColor: isDisabled ? colors.grey100 : colors.white,
          ...labelStyle,
          ...getFontFamily('Inter', 'regular'),
        },
        rise,
      ]}
    >
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', pointerEvents: 'none' },
});
