export const SkiaShadowVariants = {
  default: 'default',
  minimum: 'minimum',
  elevated: 'elevated',
  raised: 'raised',
  overlay: 'overlay',
  light: 'light',
  heavy: 'heavy',
} as const;
export type SkiaShadowVariants = keyof typeof SkiaShadowVariants;
