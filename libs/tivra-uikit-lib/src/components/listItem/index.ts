export { ListItem, type ListItemProps, ListItemSize } from './ListItem';
export { ListItemContent, type ListItemContentProps } from './ListItemContent';
export { ListItemLeftIcon } from './ListItemLeftIcon';
export {
  ListItemLeftIconHighlighted,
  type ListItemLeftIconHighlightedProps,
} from './ListItemLeftIconHighlighted';
export { ListItemRightIcon } from './ListItemRightIcon';
export { ListItemRightText, type ListItemRightTextProps } from './ListItemRightText';
