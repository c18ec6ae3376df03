import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme, type ColorName } from '../../../theme';
import { useTransition } from '../../motion/useTransition';
import { Icon } from '../../primitives/Icon';
import { dashIcon, tickIcon } from '../icons';
import { getCheckboxColors, isOn, type CheckboxState } from './checkboxColors';

export interface CheckboxMarkProps {
  state: CheckboxState;
  /** Shows a dash instead of the tick. */
  hasDash?: boolean;
  isPressed?: boolean;
  iconColor?: ColorName;
  color?: ColorName;
}

/** Only the drawing: the parent handles presses. */
export function CheckboxMark({
  state,
  hasDash = false,
  isPressed = false,
  iconColor = 'white',
  color = 'interactiveBackgroundReverseBalanced',
}: CheckboxMarkProps) {
  const { borders, colors } = useTheme();
  const { border, fill } = getCheckboxColors(state, color);
  const boxMotion = useTransition(200, 'backgroundColor', 'borderColor', 'transform');
  const glyphMotion = useTransition(200, 'opacity', 'transform');
  return (
    <Animated.View
      testID={`${testIdPrefix}checkbox-animated-view`}
      style={[
        styles.box,
        boxMotion,
        {
          borderWidth: borders.borderRegular,
          borderColor: colors[border],
          backgroundColor: colors[fill],
          transform: [{ scale: isPressed ? 0.97 : 1 }],
        },
      ]}
    >
      <Animated.View
        testID={`${testIdPrefix}checkbox-animated-icon-view`}
        style={[
          styles.glyph,
          glyphMotion,
          {
            opacity: isOn(state) && !state.error ? 1 : 0,
            transform: [{ scale: isOn(state) ? 1 : 1.5 }],
          },
        ]}
      >
        <Icon
          svg={hasDash ? dashIcon : tickIcon}
          size={20}
          color={state.disabled ? 'neutralForegroundPowerful' : iconColor}
        />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { width: 24, height: 24, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  glyph: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});
