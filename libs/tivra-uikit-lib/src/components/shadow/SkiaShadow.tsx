import { View, type ViewProps } from '../primitives';
import { shadowStyle } from './shadowStyle';
import type { SkiaShadowVariants } from './SkiaShadowVariants';

export interface SkiaShadowProps extends Omit<ViewProps, 'borderRadius'> {
  variant?: SkiaShadowVariants;
  /** Corner radius of the content, in points. */
  borderRadius?: number;
  disabled?: boolean;
}

/** Adds a shadow to its content. */
export function SkiaShadow({
  variant = 'minimum',
  borderRadius = 16,
  disabled = false,
  style,
  ...rest
}: SkiaShadowProps) {
  return <View style={[!disabled && shadowStyle(variant), { borderRadius }, style]} {...rest} />;
}
