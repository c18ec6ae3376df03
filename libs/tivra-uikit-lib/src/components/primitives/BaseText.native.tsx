import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

/** A pressable text is a link unless its caller says otherwise. */
export function BaseText(props: TextProps & { ref?: Ref<Text> }) {
  return <Text role={props.onPress ? 'link' : undefined} {...props} />;
}
