import { Text } from '@qirv-uikit';

export interface RenderCodeTextProps {
  codeText: string;
  /** The maximum font scale. */
  largest: number;
}

export function RenderCodeText({ codeText, largest }: RenderCodeTextProps) {
  return (
    <Text
      selectable
      maxFontSizeMultiplier={largest}
      variant="bodyM1"
      weight="medium"
      color="grey800"
    >
      {codeText}
    </Text>
  );
}
