import { Text } from '@qirv-uikit';

/** A sheet's title with an emoji above it. */
export function SheetTitle({ emoji, title }: { emoji: string; title: string }) {
  return (
    <>
      <Text variant="headingXXL" textAlign="center" aria-hidden>
        {emoji}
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
