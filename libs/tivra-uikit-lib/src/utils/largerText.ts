import { createContext, use, useSyncExternalStore } from 'react';
import { Dimensions, PixelRatio, StyleSheet, type TextProps } from 'react-native';

const readGrowth = () => Math.max(1, PixelRatio.getFontScale());

function followGrowth(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The phone's text size, which may change while the app is open: the theme hands it to all texts. */
export const useGrowthOfPhone = () => useSyncExternalStore(followGrowth, readGrowth, readGrowth);

export const TextGrowthContext = createContext(1);

/** How much larger than usual the phone writes: what has its height from its text grows as much. */
export const useTextGrowth = () => use(TextGrowthContext);

/** Two things no longer fit beside one another, nor a page above a tall foot. */
export const useIsTextLarge = () => useTextGrowth() > 1.3;

/** What stands side by side in a row may go below one another where the text is large. */
export const useRowWrap = () => (useIsTextLarge() ? 'wrap' : 'nowrap');

/** The width that large text needs in a row: what does not fit beside it goes below. */
export const useRoomForText = () => 200 * (useTextGrowth() - 1);

const LARGEST_TITLE = 36;

/** A title is large as it is: its longest word has to fit on a line of a small phone. */
export function growthLimit({ maxFontSizeMultiplier, role, style }: TextProps) {
  const { fontSize } = StyleSheet.flatten(style) ?? {};
  if (maxFontSizeMultiplier || role !== 'heading' || !fontSize) return maxFontSizeMultiplier;
  return Math.max(1, LARGEST_TITLE / fontSize);
}

/** Larger text takes more lines to say as much, and ends them earlier. */
export function linesFor(
  { numberOfLines, allowFontScaling, maxFontSizeMultiplier }: TextProps,
  textGrowth: number,
): number | undefined {
  if (!numberOfLines || allowFontScaling === false) return numberOfLines;
  const growth = Math.min(textGrowth, maxFontSizeMultiplier || Infinity);
  return Math.round(numberOfLines * growth ** 2);
}
