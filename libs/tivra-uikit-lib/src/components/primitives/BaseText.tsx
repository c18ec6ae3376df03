import type { KeyboardEvent, Ref } from 'react';
import { Text, type LayoutChangeEvent, type TextProps } from 'react-native';

import { readLines } from './readLines';

/** A browser's text takes clicks only: a pressable one is a link for the keyboard too. */
export function BaseText({ onTextLayout, ...props }: TextProps & { ref?: Ref<Text> }) {
  const { onPress } = props;
  const measured = onTextLayout && {
    onLayout: (event: LayoutChangeEvent) =>
      onTextLayout({ ...event, nativeEvent: { lines: readLines(event), target: 0 } }),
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
