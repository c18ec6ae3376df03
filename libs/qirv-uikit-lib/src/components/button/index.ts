export { Button, type ButtonProps } from './Button';
export { ButtonImageAction, type ButtonImageActionProps } from './ButtonImageAction';
