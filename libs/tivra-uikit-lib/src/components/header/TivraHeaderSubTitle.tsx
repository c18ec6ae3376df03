import type { StyleProp, ViewStyle } from 'react-native';

import { Text, type TextProps, View } from '../primitives';

export interface TivraHeaderSubTitleProps extends Omit<TextProps, 'children'> {
  subTitle: string;
  noMargin?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function TivraHeaderSubTitle({
  subTitle,
  noMargin = false,
  containerStyle,
  ...rest
}: TivraHeaderSubTitleProps) {
  return (
    <View paddingHorizontal="100" marginTop={noMargin ? undefined : '50'} style={containerStyle}>
      <Text
        numberOfLines={1}
        variant="bodyNormalSm"
        color="neutralForegroundPowerful"
        textAlign="center"
        {...rest}
      >
        {subTitle}
      </Text>
    </View>
  );
}
