import { getFontFamily, Text, View } from '@qirv-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';

/** What the user saves, on the corner of a shop's picture. */
export function OfferWallBadge({ label }: { label: string }) {
  const { fontFamily, fontSize, lineHeight } = useTheme();
  return (
    <View
      alignSelf="flex-end"
      margin="spacing100"
      paddingHorizontal="spacing100"
      paddingVertical="spacing50"
      backgroundColor="white"
      borderRadius="radii100"
    >
      <Text
        color="grey800"
        fontSize={fontSize.fontSize85}
        lineHeight={lineHeight.lineHeight75}
        {...getFontFamily(fontFamily.inter, 'bold')}
      >
        {label}
      </Text>
    </View>
  );
}
