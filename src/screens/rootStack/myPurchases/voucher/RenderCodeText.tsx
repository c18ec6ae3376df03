import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface RenderCodeTextProps {
  codeText: string;
  /** How much the phone may enlarge it. */
  largest: number;
}

export function RenderCodeText({ codeText, largest }: RenderCodeTextProps) {
  const { fontFamily } = useTheme();
  return (
    <Text
      selectable
      maxFontSizeMultiplier={largest}
      variant="bodyM1"
      color="grey800"
      {...getFontFamily(fontFamily.roboto, 'medium')}
    >
      {codeText}
    </Text>
  );
}
