import Svg, { Circle } from 'react-native-svg';

import { useTheme } from '../../theme';
import { View } from '../primitives';
import { ProgressArc } from './ProgressArc';

export interface LoadingPurchaseProps {
  /** From 0 to 1. */
  progress: number;
  size?: number;
  color?: string;
}

/** Pie-shaped progress indicator on the image of a pending purchase. */
export function LoadingPurchase({ progress, size = 40, color }: LoadingPurchaseProps) {
  const { borders, colors } = useTheme();
  const paint = color ?? colors.grey800;
  const center = size / 2;
  return (
    <View flex={1} alignItems="center" justifyContent="center">
      <Svg width={size} height={size}>
        <Circle
          cx={center}
          cy={center}
          r={center - borders.borderLarge / 2}
          stroke={paint}
          strokeWidth={borders.borderLarge}
          fill="none"
        />
        <ProgressArc
          center={center}
          radius={center / 2}
          thickness={center}
          progress={progress}
          color={paint}
        />
      </Svg>
    </View>
  );
}
