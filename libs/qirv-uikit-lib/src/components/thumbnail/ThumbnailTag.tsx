import { testId } from '../../testId';
import { colors, useTheme } from '../../theme';
import { Text, View, type ViewProps } from '../primitives';

export interface ThumbnailTagProps extends ViewProps {
  label: string;
  thumbnailColor?: string;
}

/** A small coloured label in a picture's lower corner. */
export function ThumbnailTag({
  label,
  thumbnailColor = colors.red900,
  style,
  ...rest
}: ThumbnailTagProps) {
  const { fontSize, lineHeight } = useTheme();
  return (
    <View
      testID={testId('thumbnail-tag')}
      height={24}
      justifyContent="center"
      paddingHorizontal="spacing100"
      {...rest}
      style={[{ backgroundColor: thumbnailColor }, style]}
    >
      <Text
        fontFamily="RobotoCondensed-Bold"
        fontSize={fontSize.fontSize75}
        lineHeight={lineHeight.lineHeight50}
        textAlign="center"
        color="white"
        maxFontSizeMultiplier={1.2}
      >
        {label}
      </Text>
    </View>
  );
}
