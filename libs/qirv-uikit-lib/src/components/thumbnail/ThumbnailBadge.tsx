import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { getFontFamily, Text, View, type ViewProps } from '../primitives';

export interface ThumbnailBadgeProps extends ViewProps {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Two or more fill the pill with a gradient. */
  backgroundColors?: readonly string[];
}

/** A pill over a picture. */
export function ThumbnailBadge({
  label,
  labelStyle,
  containerStyle,
  backgroundColors = [],
  style,
  ...rest
}: ThumbnailBadgeProps) {
  const { fontFamily } = useTheme();
  const [first, second, ...others] = backgroundColors;
  const text = (
    <Text
      variant="bodyS2"
      maxFontSizeMultiplier={1.2}
      {...getFontFamily(fontFamily.robotoCondensed, 'bold')}
      style={labelStyle}
    >
      {label}
    </Text>
  );
  const pill = {
    height: 24,
    justifyContent: 'center',
    backgroundColor: 'white',
    borderRadius: 'radii1000',
  } as const;

  if (first === undefined || second === undefined) {
    return (
      <View
        testID={testId('thumbnail-badge')}
        {...pill}
        paddingHorizontal="spacing150"
        {...rest}
        style={[styles.shadow, containerStyle, style]}
      >
        {text}
      </View>
    );
  }
  return (
    <View {...pill} {...rest} style={[styles.shadow, style]}>
      <LinearGradient
        testID={testId('thumbnail-badge-linear-gradient')}
        colors={[first, second, ...others]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.gradient, containerStyle]}
      >
        {text}
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
  gradient: { flex: 1, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 50 },
});
