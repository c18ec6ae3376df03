export { Animation } from './Animation';
export type {
  AnimationDocument,
  AnimationHandle,
  AnimationProps,
  AnimationSource,
  ColorFilter,
} from './AnimationProps';
export { Assets } from './Assets';
export { pickDensity } from './pickDensity';
export { TivraSpinner, type TivraSpinnerProps } from './TivraSpinner';
export type { VectorPicture } from './VectorPicture';
