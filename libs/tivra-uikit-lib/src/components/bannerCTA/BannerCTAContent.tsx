import { CaretRight } from '../../icons';
import { testIdPrefix } from '../../testIdPrefix';
import { type ColorName, useTheme } from '../../theme';
import { SVGSkia, Text, View } from '../primitives';

export type BannerCTAVariant =
  'bannerCTAInformation' | 'bannerCTADanger' | 'bannerCTAWarning' | 'bannerCTASuccess';

export interface BannerCTAContentProps {
  variant: BannerCTAVariant;
  svg?: string;
  /** 48 points instead of 18. */
  largeSVG?: boolean;
  title?: string;
  description?: string;
  /** Without it there is no action row. */
  ctaLabel?: string;
}

interface Tone {
  text: ColorName;
  icon: ColorName;
  actionBackground: ColorName;
}

const tones: Record<BannerCTAVariant, Tone> = {
  bannerCTAInformation: {
    text: 'informationForegroundPowerful',
    icon: 'informationForegroundBalanced',
    actionBackground: 'informationBackgroundWeak',
  },
  bannerCTADanger: {
    text: 'errorForegroundPowerful',
    icon: 'errorForegroundBalanced',
    actionBackground: 'errorBackgroundWeak',
  },
  bannerCTAWarning: {
    text: 'warningForegroundPowerful',
    icon: 'warningForegroundReverseBalanced',
    actionBackground: 'warningBackgroundWeak',
  },
  bannerCTASuccess: {
    text: 'successForegroundPowerful',
    icon: 'successForegroundBalanced',
    actionBackground: 'successBackgroundWeak',
  },
};

export function BannerCTAContent({
  variant,
  svg,
  largeSVG = false,
  title,
  description,
  ctaLabel,
}: BannerCTAContentProps) {
  const { cardVariants } = useTheme();
  const tone = tones[variant];
  return (
    <View testID={`${testIdPrefix}banner-cta-content`}>
      <View
        flexDirection="row"
        alignItems={largeSVG ? 'center' : 'flex-start'}
        overflow="hidden"
        padding="200"
        gap="100"
      >
        {svg && (
          <SVGSkia
            testID={`${testIdPrefix}banner-cta-${largeSVG ? 'large-svg' : 'svg'}`}
            svg={svg}
            size={largeSVG ? 48 : 18}
            color={tone.icon}
          />
        )}
        <View flex={1}>
          <Text variant="bodyPlumpMd" numberOfLines={2} color={tone.text}>
            {title}
          </Text>
          {description && (
            <Text variant="bodyNormalSm" color={tone.text} marginTop="50">
              {description}
            </Text>
          )}
        </View>
      </View>
      {ctaLabel && (
        <View
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          paddingHorizontal="200"
          paddingVertical="150"
          borderTopWidth={1}
          borderColor={cardVariants[variant].borderColor}
          backgroundColor={tone.actionBackground}
        >
          <Text variant="bodyPlumpSm" color={tone.text} flexShrink={1}>
            {ctaLabel}
          </Text>
          <SVGSkia
            testID={`${testIdPrefix}banner-cta-icon`}
            svg={CaretRight}
            size={24}
            color={tone.icon}
          />
        </View>
      )}
    </View>
  );
}
