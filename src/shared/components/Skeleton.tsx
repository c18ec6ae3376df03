import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useTheme } from '@tivra-uikit';

export type SkeletonBlock = { x: number; y: number; width: number; height: number };

export interface SkeletonProps {
  width: number;
  height: number;
  /** Placeholders for the parts of the content. */
  blocks: readonly SkeletonBlock[];
  testID?: string;
}

/** Placeholder with a shimmer for content that is loading. */
export function Skeleton({ width, height, blocks, testID }: SkeletonProps) {
  const { borderRadii, colors } = useTheme();
  const prefersReducedMotion = useReducedMotion();
  const shimmerColors = [colors.grey100, colors.grey200, colors.grey100] as const;

  return (
    <View testID={testID} style={{ width, height }}>
      {blocks.map((block, index) => (
        <View
          key={index}
          style={[
            styles.block,
            { backgroundColor: colors.grey100, borderRadius: borderRadii.radii100 },
            { left: block.x, top: block.y, width: block.width, height: block.height },
          ]}
        >
          {!prefersReducedMotion && (
            // A single shimmer runs across all blocks.
            <Animated.View style={[styles.shimmer, { left: -block.x, width }, sweep(width)]}>
              <LinearGradient colors={shimmerColors} start={left} end={right} style={styles.fill} />
            </Animated.View>
          )}
        </View>
      ))}
    </View>
  );
}

const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

const sweep = (width: number) =>
  ({
    animationName: {
      from: { transform: [{ translateX: -width }] },
      to: { transform: [{ translateX: width }] },
    },
    animationDuration: '1s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as const;

const styles = StyleSheet.create({
  block: { position: 'absolute', overflow: 'hidden' },
  shimmer: { position: 'absolute', top: 0, bottom: 0 },
  fill: { flex: 1 },
});
