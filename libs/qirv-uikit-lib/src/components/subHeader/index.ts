export { SubHeader, type SubHeaderProps } from './SubHeader';
export { SubHeaderItem, type SubHeaderItemProps } from './SubHeaderItem';
