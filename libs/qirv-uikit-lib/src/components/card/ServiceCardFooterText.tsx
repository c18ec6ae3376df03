import { useTheme } from '../../theme';
import { Text, type TextProps } from '../primitives';

export function ServiceCardFooterText({ children }: Pick<TextProps, 'children'>) {
  const { fontSize, lineHeight } = useTheme();
  return (
    <Text
      numberOfLines={1}
      alignSelf="flex-end"
      color="grey800"
      fontSize={fontSize.fontSize100}
      lineHeight={lineHeight.lineHeight85}
      weight="bold"
    >
      {children}
    </Text>
  );
}
