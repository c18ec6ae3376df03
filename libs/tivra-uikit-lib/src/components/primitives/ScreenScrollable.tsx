import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { type ColorName, type SpacingName, useTheme } from '../../theme';

export interface ScreenScrollableProps extends ScrollViewProps {
  backgroundColor?: ColorName;
  /** The room above the content; a top padding in `style` wins. */
  paddingTop?: SpacingName;
}

/** A whole screen that scrolls. */
export function ScreenScrollable({
  backgroundColor = 'neutralBackgroundBase',
  paddingTop = '200',
  style,
  contentContainerStyle,
  ...rest
}: ScreenScrollableProps) {
  const { colors, spacing } = useTheme();
  // The inset scrolls with the content: on the outer box it would cut the content off.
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
