export { PopOver, type PopOverProps } from './PopOver';
export { usePopOver } from './PopOverContext';
export { PopOverItem, type PopOverItemProps } from './PopOverItem';
export { PopOverMenu } from './PopOverMenu';
export { PopOverProvider } from './PopOverProvider';
