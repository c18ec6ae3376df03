/** Both kits lay out with one box. */
export { View, type ViewProps } from '@tivra-uikit/components/primitives/View';
