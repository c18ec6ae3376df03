import { useTheme } from '../../theme';
import { Text, type TextProps } from '../primitives';

export function AccordionItemLabel(props: TextProps) {
  const { fontSize, lineHeight } = useTheme();
  return (
    <Text
      numberOfLines={1}
      color="grey800"
      fontSize={fontSize.fontSize85}
      lineHeight={lineHeight.lineHeight65}
      weight="regular"
      {...props}
    />
  );
}
