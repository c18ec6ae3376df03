/** Both kits write with one text. */
export { Text, type TextProps } from '@tivra-uikit/components/primitives/Text';
