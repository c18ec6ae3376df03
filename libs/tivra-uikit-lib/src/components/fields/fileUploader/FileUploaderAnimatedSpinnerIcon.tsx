import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useTheme, type ColorName } from '../../../theme';
import { Icon } from '../../primitives/Icon';
import { IconTile } from './IconTile';

export interface FileUploaderAnimatedSpinnerIconProps {
  spinnerColor?: ColorName;
  backgroundColor?: ColorName;
}

const turn = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

export function FileUploaderAnimatedSpinnerIcon({
  spinnerColor = 'neutralForegroundPowerful',
  backgroundColor = 'neutralBackgroundWeak',
}: FileUploaderAnimatedSpinnerIconProps) {
  const { colors } = useTheme();
  const isReduced = useReducedMotion();
  return (
    <IconTile backgroundColor={backgroundColor}>
      <Animated.View style={isReduced ? undefined : turn}>
        <Icon svg={spinner(colors.neutralBackgroundSoft)} size={16} color={spinnerColor} />
      </Animated.View>
    </IconTile>
  );
}

const spinner = (restColour: string) =>
  `<svg viewBox="0 0 16 16" fill="none" xmlns="http://www.w3.org/2000/svg"><circle cx="8" cy="8" r="7.5" stroke="${restColour}"/><path d="M8 .5A7.5 7.5 0 0 1 15.5 8" stroke="currentColor" stroke-linecap="round"/></svg>`;
