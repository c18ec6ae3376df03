export { BannerCTA, type BannerCTAProps } from './BannerCTA';
