export { View as BaseBanner, type ViewProps as BaseBannerProps } from '../primitives';
