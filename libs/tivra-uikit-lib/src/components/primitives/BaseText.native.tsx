import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import { growthLimit, linesFor, useTextGrowth } from '../../utils/largerText';
import { keepTogether } from './keepTogether';
import { Spoken } from './Spoken';
import { wordsOf } from './wordsOf';

/** No word stands alone on a title's last line. */
const balanced = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;

/**
 * A pressable text is a link unless its caller says otherwise. An alert is read out as it comes, a
 * text with `aria-live` whenever it changes.
 */
export function BaseText({
  children,
  'aria-live': live,
  ...props
}: TextProps & { ref?: Ref<Text> }) {
  const textGrowth = useTextGrowth();
  const isAlert = props.role === 'alert';
  const isLive = live ? live !== 'off' : isAlert;
  return (
    <>
      {isLive && <Spoken words={wordsOf(children)} isNews={isAlert} />}
      <Text
        role={props.onPress ? 'link' : undefined}
        accessibilityLiveRegion={isLive ? 'polite' : undefined}
        {...(props.role === 'heading' && balanced)}
        {...props}
        maxFontSizeMultiplier={growthLimit(props)}
        numberOfLines={linesFor(props, textGrowth)}
      >
        {keepTogether(children)}
      </Text>
    </>
  );
}
