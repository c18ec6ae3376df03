import { Text as NativeText } from 'react-native';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Text, type TextProps } from './Text';

export interface TitleProps extends TextProps {
  label?: string;
  /** Appends a grey full stop. */
  dot?: boolean;
  /** Appends an exclamation mark in the brand colour. */
  exclamationPoint?: boolean;
}

export function Title({ label, children, dot, exclamationPoint, ...rest }: TitleProps) {
  const { colors } = useTheme();
  return (
    <Text role="heading" variant="headingXL" testID={testId('title')} {...rest}>
      {label || children}
      {dot && <NativeText style={{ color: colors.grey800 }}>.</NativeText>}
      {exclamationPoint && <NativeText style={{ color: colors.brand }}>!</NativeText>}
    </Text>
  );
}
