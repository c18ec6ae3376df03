import type { KeyboardEvent, Ref } from 'react';
import { Text, type TextProps } from 'react-native';

/** A browser's text takes clicks only: a pressable one is a link for the keyboard too. */
export function BaseText(props: TextProps & { ref?: Ref<Text> }) {
  const { onPress } = props;
  if (!onPress) return <Text {...props} />;

  const link = {
    role: 'link',
    tabIndex: 0,
    onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
      if (key === 'Enter') currentTarget.click();
    },
  } as const;
  return <Text {...link} {...props} />;
}
