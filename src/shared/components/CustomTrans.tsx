import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';

import { parseRichText, type RichText } from '@/i18n/richText';
import { getFontFamily } from '@qirv-uikit/components/primitives/getFontFamily';
import { Text, type TextProps } from '@qirv-uikit/components/primitives/Text';
import { preventLineBreaks } from '@tivra-uikit/components/primitives/preventLineBreaks';
import { useTheme } from '@tivra-uikit/theme/useTheme';

const tagStyles = new Map<string, TextStyle>([
  ['i', { fontStyle: 'italic' }],
  ['m', getFontFamily('Inter', 'medium')],
  ['b', getFontFamily('Inter', 'bold')],
  ['u', { textDecorationLine: 'underline' }],
]);

export interface CustomTransProps extends Pick<TextProps, 'maxFontSizeMultiplier' | 'role'> {
  /** From `i18n.rich`. `i18n.t` is fine for texts without user data, whose tags would be parsed. */
  label: RichText | string;
  /** The style of one of the theme's text variants. */
  variant?: TextStyle;
  textStyle?: StyleProp<TextStyle>;
  /** Applies only to the text inside tags. */
  customTextStyle?: StyleProp<TextStyle>;
}

/** Renders the tags `<b>`, `<m>`, `<i>` and `<u>` in a text. */
export function CustomTrans({
  label,
  variant,
  textStyle,
  customTextStyle,
  ...rest
}: CustomTransProps) {
  const { colors } = useTheme();
  const runs = typeof label === 'string' ? parseRichText(label) : label;
  return (
    <Text
      testID="tivra-component-customTrans"
      {...rest}
      style={[variant, { color: colors.grey800 }, getFontFamily('Inter', 'regular'), textStyle]}
    >
      {runs.map(({ text, tags }, index) =>
        tags.length === 0 ? (
          text
        ) : (
          <NativeText key={index} style={[tags.map((tag) => tagStyles.get(tag)), customTextStyle]}>
            {preventLineBreaks(text)}
          </NativeText>
        ),
      )}
    </Text>
  );
}
