import { useTheme } from '../../theme';
import { getFontFamily, Text, type TextProps } from '../primitives';

export function AccordionItemLabel(props: TextProps) {
  const { fontFamily, fontSize, lineHeight } = useTheme();
  return (
    <Text
      numberOfLines={1}
      color="grey800"
      fontSize={fontSize.fontSize85}
      lineHeight={lineHeight.lineHeight65}
      {...getFontFamily(fontFamily.roboto, 'regular')}
      {...props}
    />
  );
}
