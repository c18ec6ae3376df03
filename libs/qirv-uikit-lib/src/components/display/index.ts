export { DisplayInputText, type DisplayInputTextProps } from './DisplayInputText';
export { MenuItem, type MenuItemProps } from './MenuItem';
