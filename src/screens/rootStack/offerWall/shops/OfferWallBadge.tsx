import { StyleSheet, Text, View } from 'react-native';

import { getFontFamily } from '@qirv-uikit';
import { Theme } from '@tivra-uikit';

/** The discount, in the corner of a shop's image. */
export function OfferWallBadge({ label }: { label: string }) {
  return (
    <View style={styles.badge}>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const { borderRadii, colors, fontSize, lineHeight, spacing } = Theme;

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-end',
    margin: spacing.spacing100,
    paddingHorizontal: spacing.spacing100,
    paddingVertical: spacing.spacing50,
    borderRadius: borderRadii.radii100,
    backgroundColor: colors.white,
  },
  label: {
    color: colors.grey800,
    fontSize: fontSize.fontSize85,
    lineHeight: lineHeight.lineHeight75,
    ...getFontFamily('Inter', 'bold'),
  },
});
