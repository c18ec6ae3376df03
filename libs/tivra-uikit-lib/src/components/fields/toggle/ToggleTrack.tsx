import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme, type ColorName } from '../../../theme';
import { useTransition } from '../../motion/useTransition';

const margin = 2;
const width = 44;

export interface ToggleTrackProps {
  checked: boolean;
  disabled?: boolean;
  isPressed?: boolean;
  color?: ColorName;
}

/** Only the drawing: the parent handles presses. */
export function ToggleTrack({
  checked,
  disabled = false,
  isPressed = false,
  color = 'interactiveBackgroundReverseBalanced',
}: ToggleTrackProps) {
  const { colors } = useTheme();
  const trackColor = checked ? colors[color] : colors.neutralBackgroundSoft;
  return (
    <Animated.View
      testID={`${testIdPrefix}toggle-animated-view`}
      style={[
        styles.track,
        useTransition(200, 'backgroundColor'),
        { backgroundColor: disabled ? '#E7E8E8' : trackColor },
      ]}
    >
      <Animated.View
        style={[
          styles.knob,
          useTransition(200, 'left', 'transform'),
          {
            backgroundColor: disabled ? '#B9BBBC' : colors.white,
            left: checked ? width / 2 : margin,
            transform: [{ scale: isPressed ? 0.93 : 1 }],
          },
        ]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { width, height: 24, borderRadius: 12 },
  knob: { position: 'absolute', top: margin, width: 20, height: 20, borderRadius: 10 },
});
