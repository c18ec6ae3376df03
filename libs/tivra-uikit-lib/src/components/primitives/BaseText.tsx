import { use, type KeyboardEvent, type Ref } from 'react';
import { Text, type LayoutChangeEvent, type TextProps, type TextInstance } from 'react-native';

import { getMaxFontScale, linesFor, TextSizeContext } from '../../utils/largerText';
import { limitNestedFontScale } from './limitNestedFontScale';
import { preventLineBreaks } from './preventLineBreaks';
import { readLines } from './readLines';

/** The page title sets level 1 itself. */
const heading = { 'aria-level': 2 };
/** Avoids a single word on the last line. Titles also get lines of similar length. */
const wrapping = { textWrap: 'pretty' } as object;
const balanced = { textWrap: 'balance' } as object;

/** On web, pressable text only handles clicks: makes it a link for the keyboard, too. */
export function BaseText({ onTextLayout, ...given }: TextProps & { ref?: Ref<TextInstance> }) {
  const { onPress } = given;
  const size = use(TextSizeContext);
  const limit = getMaxFontScale(given, size);
  const text = given.selectable ? given.children : preventLineBreaks(given.children);
  const props = {
    ...(given.role === 'heading' && heading),
    ...given,
    children: limitNestedFontScale(text, size, limit),
    maxFontSizeMultiplier: limit,
    numberOfLines: linesFor(given, size, limit),
    style: [given.role === 'heading' ? balanced : wrapping, given.style],
  };
  const measured = onTextLayout && {
    onLayout: (event: LayoutChangeEvent) =>
      onTextLayout({ ...event, nativeEvent: { lines: readLines(event) } }),
  };
  if (!onPress) return <Text {...measured} {...props} />;

  const link = {
    role: 'link',
    tabIndex: 0,
    onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
      if (key === 'Enter') currentTarget.click();
    },
  } as const;
  return <Text {...link} {...measured} {...props} />;
}
