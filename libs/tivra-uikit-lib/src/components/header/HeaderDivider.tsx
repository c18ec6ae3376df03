import Animated from 'react-native-reanimated';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { useTransition } from '../motion/useTransition';

/** The hairline under a header. */
export function HeaderDivider({ opacity, duration = 300 }: { opacity: number; duration?: number }) {
  const { colors } = useTheme();
  const transition = useTransition(duration, 'opacity');
  return (
    <Animated.View
      testID={`${testIdPrefix}header-divider`}
      style={[
        transition,
        {
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: 0,
          zIndex: 100,
          height: 1,
          backgroundColor: colors.neutralOutlineLow,
          opacity,
        },
      ]}
    />
  );
}
