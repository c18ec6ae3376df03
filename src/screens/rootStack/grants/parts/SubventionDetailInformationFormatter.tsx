import { Text as NativeText } from 'react-native';

import type { RichText } from '@/i18n';
import { getFontFamily, Text, View } from '@qirv-uikit';
import { preventLineBreaks, useTheme } from '@tivra-uikit';

interface SubventionDetailInformationFormatterProps {
  /** A name or an emoji, then its description inside the tag `<2>`. */
  label: RichText;
  forChild?: boolean;
  consumed?: boolean;
  isSoonOutOfStock?: boolean;
}

export function SubventionDetailInformationFormatter({
  label,
  forChild = false,
  consumed = false,
  isSoonOutOfStock = false,
}: SubventionDetailInformationFormatterProps) {
  const { colors, textVariants } = useTheme();
  const { fontSize } = textVariants[forChild ? 'bodyM1' : 'bodyS1'];
  const descriptionStyle = {
    fontSize,
    ...getFontFamily('Inter', forChild ? 'regular' : 'medium'),
    textDecorationLine: isSoonOutOfStock ? 'line-through' : 'none',
  } as const;
  return (
    <View
      testID="tivra-subvention-detail-information-formatted-view"
      alignItems={forChild ? undefined : 'center'}
    >
      <Text
        variant="bodyM1"
        weight={forChild ? 'medium' : 'regular'}
        textAlign={forChild ? undefined : 'center'}
        style={{ color: consumed ? colors.grey600 : colors.grey800 }}
      >
        {label.map(({ text, tags }) => (
          <NativeText key={tags.join()} style={tags.includes('2') && descriptionStyle}>
            {preventLineBreaks(text)}
          </NativeText>
        ))}
      </Text>
    </View>
  );
}
