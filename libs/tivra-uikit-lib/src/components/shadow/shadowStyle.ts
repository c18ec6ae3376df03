import { Theme } from '../../theme/Theme';
import type { SkiaShadowVariants } from './SkiaShadowVariants';

type Layer = readonly [dy: number, blur: number, opacity: number];

/** The theme's elevations, the smaller layer first and without their spread. */
const layers: Record<SkiaShadowVariants, readonly Layer[]> = {
  minimum: [
    [1, 2, 0.06],
    [1, 3, 0.1],
  ],
  default: [
    [2, 4, 0.06],
    [4, 8, 0.1],
  ],
  elevated: [
    [4, 6, 0.05],
    [12, 16, 0.1],
  ],
  raised: [
    [8, 8, 0.04],
    [20, 24, 0.1],
  ],
  overlay: [[24, 48, 0.25]],
  light: [[0, 16, 0.16]],
  heavy: [[0, 32, 0.1]],
};

const alphaByte = (opacity: number) =>
  Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');

/** A soft, violet-black shadow for any view. */
export function shadowStyle(variant: SkiaShadowVariants): { boxShadow: string } {
  const color = Theme.colors.purple900;
  return {
    boxShadow: layers[variant]
      .map(([dy, blur, opacity]) => `0px ${dy}px ${blur}px ${color}${alphaByte(opacity)}`)
      .join(', '),
  };
}
