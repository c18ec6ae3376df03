import { useTheme } from '../../../theme';
import { Text } from '../../primitives';

interface SelectPlainTextProps {
  text?: string;
  hasSelection: boolean;
  isDisabled: boolean;
  isCompact: boolean;
}

/** The selected item, or the placeholder in its place. */
export function SelectPlainText({
  text,
  hasSelection,
  isDisabled,
  isCompact,
}: SelectPlainTextProps) {
  const { fontSize, lineHeight } = useTheme();
  return (
    <Text
      numberOfLines={1}
      color={hasSelection && !isDisabled ? 'grey800' : 'grey600'}
      fontSize={fontSize.fontSize100}
      weight="regular"
      {...(isCompact && {
        lineHeight: lineHeight.lineHeight100,
        paddingVertical: 'spacing50',
        paddingLeft: 'spacing100',
      })}
    >
      {text}
    </Text>
  );
}
