import { View, type ViewProps } from '../primitives';
import { shadowStyle } from './shadowStyle';
import type { SkiaShadowVariants } from './SkiaShadowVariants';

export interface SkiaShadowProps extends Omit<ViewProps, 'borderRadius'> {
  variant?: SkiaShadowVariants;
  /** The corners of what lies on the shadow, in points. */
  borderRadius?: number;
  disabled?: boolean;
}

/** Lays its content on a shadow. */
export function SkiaShadow({
  variant = 'minimum',
  borderRadius = 16,
  disabled = false,
  style,
  ...rest
}: SkiaShadowProps) {
  return <View style={[!disabled && shadowStyle(variant), { borderRadius }, style]} {...rest} />;
}
