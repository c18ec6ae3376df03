import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** How many digits of the usual size the narrowest phone has room for. */
const ROOM = 25;

/** A card's number stays on one line, however large the phone's text. */
const largestFor = (text: string) =>
  Math.max(1, ROOM / Math.max(...text.split(/\s/).map(({ length }) => length)));

export function RenderCodeText({ codeText }: { codeText: string }) {
  const { fontFamily } = useTheme();
  return (
    <Text
      selectable
      maxFontSizeMultiplier={largestFor(codeText)}
      variant="bodyM1"
      color="grey800"
      {...getFontFamily(fontFamily.roboto, 'medium')}
    >
      {codeText}
    </Text>
  );
}
