import { Text, type TextProps, View } from '@tivra-uikit';

export interface TivraHeaderTitleProps extends Omit<TextProps, 'children'> {
  title: string;
  withPadding?: boolean;
}

/** The home's title. Other headers use the newer kit's. */
export function TivraHeaderTitle({ title, withPadding = false, ...rest }: TivraHeaderTitleProps) {
  return (
    <View flex={1} marginHorizontal={withPadding ? 'spacing550' : undefined}>
      <Text
        role="heading"
        aria-level={1}
        variant="headingSm"
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        textAlign="center"
        {...rest}
      >
        {title}
      </Text>
    </View>
  );
}
