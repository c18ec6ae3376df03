import { use, type KeyboardEvent, type Ref } from 'react';
import { Text, type LayoutChangeEvent, type TextProps, type TextInstance } from 'react-native';

import { getLineCount, getMaxFontScale, TextSizeContext } from '../../utils/largerText';
import { limitNestedFontScale } from './limitNestedFontScale';
import { preventLineBreaks } from './preventLineBreaks';
import { readLines } from './readLines';

/** The page title sets level 1 itself. */
const heading = { 'aria-level': 2 };
/** Avoids a single word on the last line. Titles also get lines of similar length. */
const wrapping = { textWrap: 'pretty' } as object;
const balanced = { textWrap: 'balance' } as object;

/** On web, pressable text only handles clicks: makes it a link for the keyboard, too. */
export function BaseText({ onTextLayout, ...props }: TextProps & { ref?: Ref<TextInstance> }) {
  const { onPress } = props;
  const size = use(TextSizeContext);
  const maxFontScale = getMaxFontScale(props, size);
  // Above 200%, a hyphenated word may be too long for a line, and would break elsewhere.
  const mayBreak = props.selectable || size.fontScale > 2;
  const text = mayBreak ? props.children : preventLineBreaks(props.children);
  const textProps = {
    ...(props.role === 'heading' && heading),
    ...props,
    children: limitNestedFontScale(text, size, maxFontScale),
    maxFontSizeMultiplier: maxFontScale,
    numberOfLines: getLineCount(props, size, maxFontScale),
    style: [props.role === 'heading' ? balanced : wrapping, props.style],
  };
  const layoutProps = onTextLayout && {
    onLayout: (event: LayoutChangeEvent) =>
      onTextLayout({ ...event, nativeEvent: { lines: readLines(event) } }),
  };
  if (!onPress) return <Text {...layoutProps} {...textProps} />;

  const linkProps = {
    role: 'link',
    tabIndex: 0,
    onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
      if (key === 'Enter') currentTarget.click();
    },
  } as const;
  return <Text {...linkProps} {...layoutProps} {...textProps} />;
}
