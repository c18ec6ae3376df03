import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import { linesFor } from '../../utils/largerText';
import { keepTogether } from './keepTogether';
import { Spoken } from './Spoken';
import { wordsOf } from './wordsOf';

/** No word stands alone on a title's last line. */
const balanced = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;

/**
 * A pressable text is a link unless its caller says otherwise. One with `aria-live`, or with the role
 * of an alert, is read out as it comes.
 */
export function BaseText({
  children,
  'aria-live': live,
  ...props
}: TextProps & { ref?: Ref<Text> }) {
  const isLive = live ? live !== 'off' : props.role === 'alert';
  return (
    <>
      {isLive && <Spoken words={wordsOf(children)} />}
      <Text
        role={props.onPress ? 'link' : undefined}
        accessibilityLiveRegion={isLive ? 'polite' : undefined}
        {...(props.role === 'heading' && balanced)}
        {...props}
        numberOfLines={linesFor(props)}
      >
        {keepTogether(children)}
      </Text>
    </>
  );
}
