export { CaretLeft } from './CaretLeft';
export { CaretRight } from './CaretRight';
export { Danger } from './Danger';
export { DotsHorizontal } from './DotsHorizontal';
export { DotsVertical } from './DotsVertical';
export { Information } from './Information';
