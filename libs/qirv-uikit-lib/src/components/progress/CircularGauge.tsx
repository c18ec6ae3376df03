import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useTheme } from '../../theme';
import { View } from '../primitives';
import { ProgressArc } from './ProgressArc';

export interface CircularGaugeProps {
  /** From 0 to 1. */
  progress?: number;
  size?: number;
  thickness?: number;
  direction?: 'clockwise' | 'counter-clockwise';
  color?: string;
  borderColor?: string;
  /** Rendered in the centre. */
  child?: ReactNode;
}

/** Ring-shaped progress indicator, outlined on both edges. */
export function CircularGauge({
  progress = 0,
  size = 132,
  thickness = 8,
  direction,
  color,
  borderColor,
  child,
}: CircularGaugeProps) {
  const { borders, colors } = useTheme();
  const line = borders.borderRegular;
  const outline = borderColor ?? colors.grey700;
  const center = size / 2;
  const inner = size && thickness ? size - 2 * thickness : 110;
  const track = { cx: center, cy: center, fill: 'none' };

  return (
    <View flex={1} alignItems="center" justifyContent="center">
      {child}
      <Svg width={size} height={size} style={styles.rings}>
        <Circle
          {...track}
          r={center - thickness / 2}
          stroke={colors.white}
          strokeWidth={thickness}
        />
        {progress > 0 && (
          <ProgressArc
            center={center}
            radius={center - thickness / 2}
            thickness={thickness}
            progress={Math.min(progress, 1)}
            direction={direction}
            color={color ?? colors.brandblue}
          />
        )}
        <Circle {...track} r={center - line / 2} stroke={outline} strokeWidth={line} />
        <Circle {...track} r={inner / 2 - line / 2} stroke={outline} strokeWidth={line} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  rings: { position: 'absolute', pointerEvents: 'none' },
});
