/** Both kits share the same `Text`. */
export { Text, type TextProps } from '@tivra-uikit/components/primitives/Text';
