import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme';
import { Text } from '../primitives';
import type { TabRoute } from './TabRoute';

export interface TabBarLabelProps {
  name?: string;
  /** Its title is used if `name` is empty. */
  route?: TabRoute;
  focused?: boolean;
  /** Hides the underline, as the tab bar draws its own. */
  isTabViewWithTwoRouteOnly?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Underlined tab label. Always as wide as its bold text, so that the layout doesn't shift. */
export function TabBarLabel({
  name,
  route,
  focused = false,
  isTabViewWithTwoRouteOnly = false,
  style,
}: TabBarLabelProps) {
  const { colors } = useTheme();
  const text = name || route?.title;
  // Two tabs share the width and cannot scroll.
  const maxFontScale = isTabViewWithTwoRouteOnly ? 1.3 : undefined;
  return (
    <View
      style={[
        styles.label,
        { justifyContent: isTabViewWithTwoRouteOnly ? 'center' : 'flex-end' },
        style,
      ]}
    >
      <View>
        <Text
          variant="bodyM1"
          weight="bold"
          maxFontSizeMultiplier={maxFontScale}
          paddingBottom="spacing50"
          aria-hidden={!focused}
          style={{ opacity: focused ? 1 : 0 }}
        >
          {text}
        </Text>
        {!focused && (
          <Text
            variant="bodyM1"
            color="grey600"
            maxFontSizeMultiplier={maxFontScale}
            paddingBottom="spacing50"
            style={styles.overlay}
          >
            {text}
          </Text>
        )}
      </View>
      {!isTabViewWithTwoRouteOnly && (
        <View
          style={[
            styles.bar,
            { backgroundColor: focused ? colors.brand : 'rgba(255, 255, 255, 0.1)' },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexGrow: 1 },
  overlay: { position: 'absolute', top: 0 },
  bar: { height: 2, width: '100%' },
});
