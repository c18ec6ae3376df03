/** Both kits share the same `View`. */
export { View, type ViewProps } from '@tivra-uikit/components/primitives/View';
