import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { getHitSlop } from '../getHitSlop';
import { usePressScale } from '../usePressScale';

export interface SwitchBaseProps {
  disabled?: boolean;
  switchWidth?: number;
  switchHeight?: number;
  /** The knob's top offset, which is also added to its left offset when on. */
  switchMargin?: number;
  fillColor?: string;
  fillColorTrue?: string;
  dotColor?: string;
  dotColorTrue?: string;
  /** Rendered before the track. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

interface SwitchTrackProps extends SwitchBaseProps {
  isOn: boolean;
  onPress: () => void;
}

/** Renders both `Switch` and `SwitchV2`. */
export function SwitchTrack({
  isOn,
  onPress,
  disabled = false,
  switchWidth = 40,
  switchHeight = 20,
  switchMargin = 1,
  fillColor,
  fillColorTrue,
  dotColor,
  dotColorTrue,
  children,
  style,
  'aria-label': label,
}: SwitchTrackProps) {
  const { colors } = useTheme();
  const { scaleStyle, onPressIn, onPressOut } = usePressScale(0.92);
  const diameter = switchWidth / 2 - 2 * switchMargin;

  const fill = disabled
    ? (fillColor ?? colors.grey200)
    : isOn
      ? (fillColorTrue ?? colors.brand)
      : (fillColor ?? colors.grey300);
  const dot = disabled
    ? colors.grey200
    : isOn
      ? (dotColorTrue ?? colors.white)
      : (dotColor ?? colors.white);
  const left = isOn ? switchMargin + switchWidth / 2 : 1;

  const trackStyle = useAnimatedStyle(() => ({ backgroundColor: withTiming(fill) }));
  const knobStyle = useAnimatedStyle(() => ({ left: withTiming(left) }));

  return (
    <View testID={testId('switch')}>
      <ControlPressable
        role="switch"
        aria-checked={isOn}
        aria-label={label}
        disabled={disabled}
        hitSlop={getHitSlop(switchHeight)}
        onPress={onPress}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        testID={testId('switch-touchable')}
      >
        <View style={[styles.row, style]}>
          {children}
          <Animated.View
            style={[styles.track, { width: switchWidth, height: switchHeight || 20 }, trackStyle]}
          >
            <Animated.View
              style={[
                styles.knob,
                { top: switchMargin, width: diameter, height: diameter, backgroundColor: dot },
                knobStyle,
                scaleStyle,
              ]}
            />
          </Animated.View>
        </View>
      </ControlPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  track: { borderRadius: 100, alignItems: 'flex-start', overflow: 'hidden' },
  knob: {
    position: 'absolute',
    borderRadius: 100,
    boxShadow: '1px 1px 3px rgba(0, 0, 0, 0.4)',
  },
});
