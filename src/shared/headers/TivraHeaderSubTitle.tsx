import { Text, type TextProps } from '@qirv-uikit';

export interface TivraHeaderSubTitleProps extends Omit<TextProps, 'children'> {
  subTitle: string;
  noMargin?: boolean;
}

/** The home's subtitle. Other headers use the newer kit's. */
export function TivraHeaderSubTitle({
  subTitle,
  noMargin = false,
  ...rest
}: TivraHeaderSubTitleProps) {
  return (
    <Text
      variant="bodyS1"
      textAlign="center"
      marginTop={noMargin ? undefined : 'spacing50'}
      {...rest}
    >
      {subTitle}
    </Text>
  );
}
