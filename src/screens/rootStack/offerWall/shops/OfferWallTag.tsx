import { useLocalization } from '@/core/localization';
import { getFontFamily, Text, View } from '@qirv-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';

export const OFFERWALL_TAG_TYPE = {
  NOVELTY: 'NOVELTY',
  FAVORITE: 'FAVORITE',
  DEFAULT: 'DEFAULT',
} as const;
export type OFFERWALL_TAG_TYPE = keyof typeof OFFERWALL_TAG_TYPE;

const looks = {
  FAVORITE: { text: 'offerWall.thumbnail.favorite', color: 'red500', background: 'red100' },
  NOVELTY: { text: 'offerWall.thumbnail.novelty', color: 'brandblue', background: 'blue100' },
  DEFAULT: null,
} as const;

export function OfferWallTag({ type }: { type: OFFERWALL_TAG_TYPE }) {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();
  const look = looks[type];
  if (!look) return null;
  return (
    <View
      alignSelf="flex-start"
      paddingHorizontal="spacing100"
      paddingVertical="spacing25"
      borderWidth={1}
      borderColor={look.color}
      borderRadius="radii1000"
      backgroundColor={look.background}
    >
      <Text variant="captionM1" color={look.color} {...getFontFamily(fontFamily.inter, 'medium')}>
        {i18n.t(look.text)}
      </Text>
    </View>
  );
}
