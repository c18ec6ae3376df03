import { StyleSheet, Text, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { getFontFamily } from '@qirv-uikit';
import { Theme } from '@tivra-uikit';

export const OFFERWALL_TAG_TYPE = {
  NOVELTY: 'NOVELTY',
  FAVORITE: 'FAVORITE',
  DEFAULT: 'DEFAULT',
} as const;
export type OFFERWALL_TAG_TYPE = keyof typeof OFFERWALL_TAG_TYPE;

const { borderRadii, colors, spacing, textVariants } = Theme;

const variants = {
  FAVORITE: {
    text: 'offerWall.thumbnail.favorite',
    color: colors.red600,
    background: colors.red100,
  },
  NOVELTY: {
    text: 'offerWall.thumbnail.novelty',
    color: colors.indigo600,
    background: colors.blue100,
  },
  DEFAULT: null,
} as const;

export function OfferWallTag({ type }: { type: OFFERWALL_TAG_TYPE }) {
  const { i18n } = useLocalization();
  const variant = variants[type];
  if (!variant) return null;
  return (
    <View style={[styles.tag, { borderColor: variant.color, backgroundColor: variant.background }]}>
      <Text style={[styles.text, { color: variant.color }]}>{i18n.t(variant.text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.spacing100,
    paddingVertical: spacing.spacing25,
    borderWidth: 1,
    borderRadius: borderRadii.radii1000,
  },
  text: { ...textVariants.captionM1, ...getFontFamily('Inter', 'medium') },
});
