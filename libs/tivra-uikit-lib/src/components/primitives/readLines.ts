import type { LayoutChangeEvent, TextLayoutEvent } from 'react-native';

/** Derives the number of lines from the text's height, as browsers don't report them. */
export function readLines({
  nativeEvent,
}: LayoutChangeEvent): TextLayoutEvent['nativeEvent']['lines'] {
  const { layout } = nativeEvent;
  const element = 'target' in nativeEvent ? nativeEvent.target : undefined;
  if (!(element instanceof HTMLElement)) return [];
  const height = Number.parseFloat(getComputedStyle(element).lineHeight);
  return Array.from({ length: Math.round(layout.height / height) || 0 }, (_, index) => ({
    x: 0,
    y: index * height,
    width: layout.width,
    height,
    text: '',
    ascender: 0,
    descender: 0,
    capHeight: 0,
    xHeight: 0,
  }));
}
