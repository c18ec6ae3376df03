export const BannerType = {
  SUCCESS: 'success',
  ERROR: 'error',
  INFORMATION: 'information',
  WARNING: 'warning',
} as const;
export type BannerType = (typeof BannerType)[keyof typeof BannerType];
