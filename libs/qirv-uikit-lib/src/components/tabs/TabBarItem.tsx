import { StyleSheet, type LayoutChangeEvent } from 'react-native';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { useTheme } from '../../theme';
import { TabBarLabel } from './TabBarLabel';
import type { TabRoute } from './TabRoute';

export interface TabBarItemProps {
  route: TabRoute;
  focused: boolean;
  onPress: () => void;
  isTabViewWithTwoRouteOnly?: boolean;
  tabBarOnLayout?: (event: LayoutChangeEvent) => void;
}

/** A tab of the default tab bar. */
export function TabBarItem({
  route,
  focused,
  onPress,
  isTabViewWithTwoRouteOnly = false,
  tabBarOnLayout,
}: TabBarItemProps) {
  const { spacing } = useTheme();
  return (
    <ControlPressable
      role="tab"
      aria-selected={focused}
      aria-label={route.accessibilityLabel}
      testID="tivra-test-tab-bar"
      onPress={onPress}
      onLayout={tabBarOnLayout}
      style={({ pressed }) => [
        styles.item,
        isTabViewWithTwoRouteOnly ? styles.shared : { marginRight: spacing.spacing400 },
        pressed && styles.pressed,
      ]}
    >
      <TabBarLabel
        route={route}
        focused={focused}
        isTabViewWithTwoRouteOnly={isTabViewWithTwoRouteOnly}
      />
    </ControlPressable>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 46, alignItems: 'center' },
  shared: { flex: 1 },
  pressed: { opacity: 0.6 },
});
