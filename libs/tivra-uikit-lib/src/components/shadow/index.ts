export { SkiaShadow, type SkiaShadowProps } from './SkiaShadow';
export { SkiaShadowVariants } from './SkiaShadowVariants';
