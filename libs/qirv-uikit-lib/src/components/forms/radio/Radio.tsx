import { useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { HighlightedIconContainer } from '../../icon';
import { Text } from '../../primitives';
import { getHitSlop } from '../getHitSlop';
import { usePressScale } from '../usePressScale';
import { RadioControllerContext } from './RadioControllerContext';

const RING_SIZE = 16;

const appear = new Keyframe({
  from: { opacity: 0, transform: [{ scale: 1.1 }] },
  to: { opacity: 1, transform: [{ scale: 1 }] },
}).duration(150);

export interface RadioProps {
  value?: unknown;
  /** The label. */
  children?: ReactNode;
  /** Position of the ring relative to its label. */
  iconPosition?: 'before' | 'after';
  disable?: boolean;
  dotColor?: string;
  borderColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function Radio({
  value,
  children,
  iconPosition = 'before',
  disable = false,
  dotColor,
  borderColor,
  containerStyle,
}: RadioProps) {
  const { colors, fontSize, lineHeight, spacing } = useTheme();
  const group = useContext(RadioControllerContext);
  const { scaleStyle, onPressIn, onPressOut } = usePressScale(0.9);
  const isSelected = group.value === value;
  const isDisabled = disable || group.disable;
  const press = () => group.setValue(value);

  const ring = (
    <Animated.View style={scaleStyle}>
      <HighlightedIconContainer
        size={RING_SIZE}
        style={[
          styles.ring,
          {
            borderColor:
              isSelected && !isDisabled ? (borderColor ?? colors.brand) : colors.defaultBorderCard,
            backgroundColor: isDisabled && !isSelected ? colors.grey100 : colors.white,
          },
        ]}
      >
        {isSelected && (
          <Animated.View
            entering={appear}
            style={[
              styles.dot,
              { backgroundColor: isDisabled ? colors.grey300 : (dotColor ?? colors.brand) },
            ]}
          />
        )}
      </HighlightedIconContainer>
    </Animated.View>
  );

  return (
    <View testID={testId('radio')}>
      <ControlPressable
        role="radio"
        aria-checked={isSelected}
        disabled={isDisabled}
        hitSlop={getHitSlop(RING_SIZE)}
        onPress={press}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        testID={testId('radio-touchable')}
      >
        <View style={[styles.row, containerStyle]}>
          {iconPosition === 'before' && ring}
          {children !== undefined && (
            <Text
              fontSize={fontSize.fontSize85}
              lineHeight={lineHeight.lineHeight65}
              color={isDisabled ? 'grey300' : 'grey800'}
              weight="regular"
              style={
                iconPosition === 'before'
                  ? { marginLeft: spacing.spacing100 }
                  : { marginRight: spacing.spacing100 }
              }
            >
              {children}
            </Text>
          )}
          {iconPosition === 'after' && ring}
        </View>
      </ControlPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { borderRadius: 50, overflow: 'hidden' },
  dot: { width: 8, height: 8, borderRadius: 50 },
});
