import { useTheme } from '../../theme';
import { getFontFamily, Text, type TextProps } from '../primitives';

export function ServiceCardFooterText({ children }: Pick<TextProps, 'children'>) {
  const { fontFamily, fontSize, lineHeight } = useTheme();
  return (
    <Text
      numberOfLines={1}
      alignSelf="flex-end"
      color="grey800"
      fontSize={fontSize.fontSize100}
      lineHeight={lineHeight.lineHeight85}
      {...getFontFamily(fontFamily.sourceSerifPro, 'bold')}
    >
      {children}
    </Text>
  );
}
