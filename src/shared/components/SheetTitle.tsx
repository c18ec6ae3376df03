import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** Heads a sheet with an emoji and a question or a piece of news. */
export function SheetTitle({ sign, title }: { sign: string; title: string }) {
  const { fontFamily } = useTheme();
  return (
    <>
      <Text variant="headingXXL" textAlign="center" aria-hidden>
        {sign}
      </Text>
      <Text
        role="heading"
        variant="headingM"
        textAlign="center"
        marginTop="spacing200"
        {...getFontFamily(fontFamily.inter, 'semi-bold')}
      >
        {title}
      </Text>
    </>
  );
}
