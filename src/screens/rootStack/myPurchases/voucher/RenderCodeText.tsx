import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export function RenderCodeText({ codeText }: { codeText: string }) {
  const { fontFamily } = useTheme();
  return (
    <Text
      selectable
      variant="bodyM1"
      color="grey800"
      {...getFontFamily(fontFamily.roboto, 'medium')}
    >
      {codeText}
    </Text>
  );
}
