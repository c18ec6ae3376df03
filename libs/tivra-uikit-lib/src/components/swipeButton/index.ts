export { SwipeButton, type SwipeButtonProps } from './SwipeButton';
