import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { useLocalization } from '@/core/localization';
import { useTheme } from '@tivra-uikit';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const SIZE = 48;
const THICKNESS = 2;
const TURN = 2000;
const ARC_CYCLE = 700;

const middle = SIZE / 2;
const radius = (SIZE - THICKNESS) / 2;
const length = 2 * Math.PI * radius;
const ring = { cx: middle, cy: middle, r: radius, strokeWidth: THICKNESS, fill: 'none' };

/** Full-page spinner for pages that have nothing to show yet. */
export function SimpleLoadingScreen() {
  const { colors } = useTheme();
  const { i18n } = useLocalization();
  const turn = useSharedValue(0);
  const arc = useSharedValue(0.1);

  useEffect(() => {
    turn.set(withRepeat(withTiming(1, { duration: TURN, easing: Easing.linear }), -1));
    arc.set(withRepeat(withTiming(0.7, { duration: ARC_CYCLE / 2 }), -1, true));
  }, [turn, arc]);

  const spin = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
  const arcProps = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - arc.get()) }));

  return (
    <View style={[styles.page, { backgroundColor: colors.neutralBackgroundBase }]}>
      <Animated.View
        accessible
        role="progressbar"
        aria-label={i18n.t('common.loadingText')}
        style={spin}
      >
        <Svg width={SIZE} height={SIZE}>
          <Circle {...ring} stroke={colors.grey200} />
          <AnimatedCircle
            {...ring}
            animatedProps={arcProps}
            stroke={colors.brand}
            strokeLinecap="square"
            strokeDasharray={`${length} ${length}`}
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The bottom padding puts the ring slightly above the centre.
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 64 },
});
