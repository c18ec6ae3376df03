import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme';
import { getFontFamily, Text } from '../primitives';
import type { TabRoute } from './TabRoute';

export interface TabBarLabelBadgeProps {
  name?: string;
  /** Its title is used if `name` is empty. */
  route?: TabRoute;
  focused?: boolean;
  /** The text's colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Pill-shaped tab label. */
export function TabBarLabelBadge({
  name,
  route,
  focused = false,
  color,
  style,
}: TabBarLabelBadgeProps) {
  const { colors, fontSize, lineHeight, spacing } = useTheme();
  return (
    <View
      style={[
        styles.pill,
        {
          paddingHorizontal: spacing.spacing150,
          paddingVertical: spacing.spacing100,
          backgroundColor: focused ? colors.grey800 : 'rgba(255, 255, 255, 0.1)',
        },
        style,
      ]}
    >
      <Text
        // The tabs may overlay the pages, which only reserve their default height.
        maxFontSizeMultiplier={1.25}
        style={[
          styles.text,
          {
            color: color ?? (focused ? colors.white : colors.grey800),
            fontSize: fontSize.fontSize100,
            lineHeight: lineHeight.lineHeight100,
            ...getFontFamily('Inter', focused ? 'medium' : 'regular'),
          },
        ]}
      >
        {name || route?.title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexGrow: 1, justifyContent: 'center', borderRadius: 100 },
  text: {
    textAlign: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    includeFontPadding: false,
  },
});
