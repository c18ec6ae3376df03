export { Banner, type BannerProps } from './Banner';
export { BannerType } from './BannerType';
export { BaseBanner, type BaseBannerProps } from './BaseBanner';
export { IllustrationType } from './IllustrationType';
export { InfoBanner, type InfoBannerProps } from './InfoBanner';
export { useBannerColor } from './useBannerColor';
