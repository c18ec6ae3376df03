export {
  HighlightedIconContainer,
  type HighlightedIconContainerProps,
} from './HighlightedIconContainer';
export { Icon, type IconProps } from './Icon';
export { IconContext } from './IconContext';
