import { StyleSheet, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { type TabRoute, Tabs, useScreenSpacing } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface TabsWithPillsSelectorProps {
  routes: readonly TabRoute[];
  tabIndex: number;
  onTabChange: (index: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
}

/** A tab bar of pills that overlays the top of the pages. */
export function TabsWithPillsSelector({
  routes,
  tabIndex,
  onTabChange,
  onLayout,
  style,
}: TabsWithPillsSelectorProps) {
  const { colors, spacing } = useTheme();
  const { margin } = useScreenSpacing();
  if (routes.length === 0) return null;

  function selectTab(index: number) {
    const route = routes[index];
    if (!route || index === tabIndex) return;
    void track('walletClicked', { wallet_id: route.key, wallet_name: route.title });
    onTabChange(index);
  }

  return (
    <Animated.View
      onLayout={onLayout}
      style={[styles.strip, { backgroundColor: colors.white }, style]}
    >
      <Tabs
        badge
        items={routes}
        keyExtractor={({ key }) => key}
        nameExtractor={({ title }) => title ?? ''}
        selectedItem={routes[tabIndex]?.key ?? ''}
        onItemPressed={(_, index) => selectTab(index)}
        style={{ backgroundColor: colors.white }}
        separatorStyle={styles.hidden}
        itemStyle={{ paddingLeft: 0, paddingRight: 0, marginRight: spacing.spacing100 }}
        contentContainerStyle={{ paddingHorizontal: margin }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, paddingBottom: 8 },
  hidden: { display: 'none' },
});
