import type { ColorName } from '../../theme';
import { BannerType } from './BannerType';

export interface BannerColors {
  titleColor: ColorName;
  iconColor?: ColorName;
  backgroundColor: ColorName;
  borderColor: ColorName;
  actionColor: ColorName;
}

const information: BannerColors = {
  titleColor: 'informationForegroundPowerful',
  iconColor: 'informationForegroundBalanced',
  backgroundColor: 'neutralBackgroundMinor',
  borderColor: 'neutralOutlineLow',
  actionColor: 'informationForegroundPowerful',
};

const colors: Record<BannerType, BannerColors> = {
  information,
  success: {
    titleColor: 'successForegroundPowerful',
    iconColor: 'successForegroundBalanced',
    backgroundColor: 'successBackgroundMinor',
    borderColor: 'successOutlineLow',
    actionColor: 'successForegroundPowerful',
  },
  warning: {
    titleColor: 'warningForegroundPowerful',
    iconColor: 'warningForegroundReverseBalanced',
    backgroundColor: 'warningBackgroundMinor',
    borderColor: 'warningOutlineLow',
    actionColor: 'warningForegroundPowerful',
  },
  error: {
    titleColor: 'errorForegroundPowerful',
    iconColor: 'errorForegroundBalanced',
    backgroundColor: 'errorBackgroundMinor',
    borderColor: 'errorOutlineLow',
    actionColor: 'errorForegroundPowerful',
  },
};

const isBannerType = (type: string): type is BannerType => Object.hasOwn(colors, type);

/** Unknown types look like `information`, with the icon in its own colours. */
export function useBannerColor(type: string = BannerType.INFORMATION): BannerColors {
  return isBannerType(type) ? colors[type] : { ...information, iconColor: undefined };
}
