import { Text } from '@qirv-uikit';

export interface RenderCodeTextProps {
  codeText: string;
  /** The maximum font scale. */
  maxFontScale: number;
}

export function RenderCodeText({ codeText, maxFontScale }: RenderCodeTextProps) {
  return (
    <Text
      selectable
      maxFontSizeMultiplier={maxFontScale}
      variant="bodyM1"
      weight="medium"
      color="grey800"
    >
      {codeText}
    </Text>
  );
}
