import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export function RenderCodeText({ codeText }: { codeText: string }) {
  const { fontFamily } = useTheme();
  return (
    <Text
      selectable
      // A card's number stays on one line of the narrowest phone.
      maxFontSizeMultiplier={1.7}
      variant="bodyM1"
      color="grey800"
      {...getFontFamily(fontFamily.roboto, 'medium')}
    >
      {codeText}
    </Text>
  );
}
