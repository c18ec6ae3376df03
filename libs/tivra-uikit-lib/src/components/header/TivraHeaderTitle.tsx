import type { StyleProp, ViewStyle } from 'react-native';

import { Text, type TextProps, View } from '../primitives';

export interface TivraHeaderTitleProps extends Omit<TextProps, 'children'> {
  title: string;
  withPadding?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const pageTitle = { role: 'heading', 'aria-level': 1 } as const;

export function TivraHeaderTitle({
  title,
  withPadding = false,
  containerStyle,
  ...rest
}: TivraHeaderTitleProps) {
  return (
    <View flex={1} paddingHorizontal={withPadding ? '500' : '100'} style={containerStyle}>
      <Text
        {...(title && pageTitle)}
        numberOfLines={1}
        ellipsizeMode="tail"
        variant="titleSm"
        maxFontSizeMultiplier={1.3}
        textAlign="center"
        color="neutralForegroundBase"
        {...rest}
      >
        {title}
      </Text>
    </View>
  );
}
