import { getFontFamily, Text } from '@qirv-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';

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
