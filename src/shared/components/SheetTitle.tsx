import { Text } from '@qirv-uikit';

/** Heads a sheet with an emoji and a question or a piece of news. */
export function SheetTitle({ sign, title }: { sign: string; title: string }) {
  return (
    <>
      <Text variant="headingXXL" textAlign="center" aria-hidden>
        {sign}
      </Text>
      <Text
        role="heading"
        variant="headingM"
        weight="semi-bold"
        textAlign="center"
        marginTop="spacing200"
      >
        {title}
      </Text>
    </>
  );
}
