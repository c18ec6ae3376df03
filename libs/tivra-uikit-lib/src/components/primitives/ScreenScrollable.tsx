import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { type ColorName, type SpacingName, useTheme } from '../../theme';

export interface ScreenScrollableProps extends ScrollViewProps {
  backgroundColor?: ColorName;
  /** Space above the content; a top padding in `style` takes precedence. */
  paddingTop?: SpacingName;
}

export function ScreenScrollable({
  backgroundColor = 'neutralBackgroundBase',
  paddingTop = '200',
  style,
  contentContainerStyle,
  ...rest
}: ScreenScrollableProps) {
  const { colors, spacing } = useTheme();
  // Moves the top padding to the content: on the scroll view itself, it would clip the content.
  const { paddingTop: inset = spacing[paddingTop], ...outer } = StyleSheet.flatten(style) ?? {};
  return (
    <ScrollView
      scrollEventThrottle={16}
      style={[styles.screen, { backgroundColor: colors[backgroundColor] }, outer]}
      contentContainerStyle={[{ paddingTop: inset }, contentContainerStyle]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
