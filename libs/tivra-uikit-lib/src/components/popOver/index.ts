export { PopOver, type PopOverProps } from './PopOver';
export { usePopOver } from './PopOverContext';
export { PopOverProvider } from './PopOverProvider';
