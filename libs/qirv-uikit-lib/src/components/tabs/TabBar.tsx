import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { TabBarItem } from './TabBarItem';
import type { TabRoute } from './TabRoute';

/** The props that a `TabView` passes to its tab bar. */
export interface TabViewBarProps<Route extends TabRoute = TabRoute> {
  navigationState: { index: number; routes: readonly Route[] };
  /** Opens the page with this route key. */
  jumpTo: (key: string) => void;
  /** Index of the current page; fractional during a transition. */
  position: SharedValue<number>;
}

interface TabBarProps<Route extends TabRoute> extends TabViewBarProps<Route> {
  isTabViewWithTwoRouteOnly: boolean;
  onTabPress?: (route: Route) => void;
  tabBarOnLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
}

/** The default tab bar of a `TabView`. */
export function TabBar<Route extends TabRoute>({
  navigationState: { index: focused, routes },
  jumpTo,
  position,
  isTabViewWithTwoRouteOnly,
  onTabPress,
  tabBarOnLayout,
  style,
  separatorStyle,
}: TabBarProps<Route>) {
  const { colors } = useTheme();
  const indicator = useAnimatedStyle(() => ({
    left: `${(position.get() * 100) / routes.length}%`,
  }));
  return (
    <Animated.View style={style}>
      <View role="tablist" style={[styles.bar, { backgroundColor: colors.white }]}>
        {routes.map((route, index) => (
          <TabBarItem
            key={route.key}
            route={route}
            focused={index === focused}
            isTabViewWithTwoRouteOnly={isTabViewWithTwoRouteOnly}
            tabBarOnLayout={tabBarOnLayout}
            onPress={() => {
              onTabPress?.(route);
              jumpTo(route.key);
            }}
          />
        ))}
        <View
          testID={testId('tab-view-separator')}
          style={[styles.separator, { backgroundColor: colors.grey300 }, separatorStyle]}
        >
          {isTabViewWithTwoRouteOnly && (
            <Animated.View
              style={[
                styles.indicator,
                { width: `${100 / routes.length}%`, backgroundColor: colors.brand },
                indicator,
              ]}
            />
          )}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 46, flexDirection: 'row', alignItems: 'flex-end' },
  separator: { position: 'absolute', bottom: 0, width: '100%', height: 1 },
  indicator: { position: 'absolute', bottom: 0, height: 2 },
});
