import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import { keepTogether } from './keepTogether';

/** No word stands alone on a title's last line. */
const balanced = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;

/** A pressable text is a link unless its caller says otherwise. */
export function BaseText({ children, ...props }: TextProps & { ref?: Ref<Text> }) {
  return (
    <Text
      role={props.onPress ? 'link' : undefined}
      {...(props.role === 'heading' && balanced)}
      {...props}
    >
      {keepTogether(children)}
    </Text>
  );
}
