export { CaretLeft } from './CaretLeft';
export { CaretRight } from './CaretRight';
export { Danger } from './Danger';
export { DotsHorizontal } from './DotsHorizontal';
export { Information } from './Information';
