import {
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
  type ScrollViewInstance,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { TabBar, type TabViewBarProps } from './TabBar';
import type { TabRoute } from './TabRoute';
import { InertView } from '@tivra-uikit/components/primitives/InertView';

export interface TabViewProps<Route extends TabRoute> {
  navigationState: { index: number; routes: readonly Route[] };
  renderScene: (scene: { route: Route; jumpTo: (key: string) => void }) => ReactNode;
  /** The user changed the page: the caller must update `navigationState`. */
  onIndexChange: (index: number) => void;
  swipeEnabled?: boolean;
  renderTabBar?: (props: TabViewBarProps<Route>) => ReactNode;
  style?: StyleProp<ViewStyle>;
  tabBarContainerStyle?: StyleProp<ViewStyle>;
  tabBarOnLayout?: (event: LayoutChangeEvent) => void;
  /** Called with a pressed tab's index in `routes`; only with the default tab bar. */
  setTabIndex?: (index: number) => void;
  routes?: readonly TabRoute[];
  /** For two tabs of equal width with a sliding underline. */
  isTabViewWithTwoRouteOnly?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
}

/** Swipeable pages under a tab bar. The current page renders first, the others are deferred. */
export function TabView<Route extends TabRoute>({
  navigationState,
  renderScene,
  onIndexChange,
  swipeEnabled = true,
  renderTabBar,
  style,
  tabBarContainerStyle,
  tabBarOnLayout,
  setTabIndex,
  routes: pressableRoutes = [],
  isTabViewWithTwoRouteOnly = false,
  separatorStyle,
}: TabViewProps<Route>) {
  const { index, routes } = navigationState;
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const position = useSharedValue(index);
  const pages = useRef<ScrollViewInstance>(null);
  /** Target of a programmatic scroll: the pages passed on the way are not reported. */
  const destination = useRef<number>(null);
  /** Only the first scroll, to the initial page, isn't animated. */
  const hasScrolled = useRef(false);
  const shouldRenderOthers = useDeferredValue(true, false);

  const showPage = useEffectEvent((page: number) => {
    if (Math.round(position.get()) !== page) destination.current = page;
    pages.current?.scrollTo({ x: page * width, animated: hasScrolled.current });
    hasScrolled.current = true;
  });
  useEffect(() => showPage(index), [index]);

  function jumpTo(key: string) {
    const page = routes.findIndex((route) => route.key === key);
    if (page >= 0 && page !== index) onIndexChange(page);
  }

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const progress = nativeEvent.contentOffset.x / width;
    position.set(progress);
    const page = Math.round(progress);
    if (Math.abs(progress - page) > 0.01) return;
    if (destination.current !== null) {
      if (destination.current === page) destination.current = null;
      return;
    }
    if (page !== index) onIndexChange(page);
  }

  function pressTab({ key }: Route) {
    if (pressableRoutes.length > 0) {
      setTabIndex?.(pressableRoutes.findIndex((route) => route.key === key));
    }
  }

  const bar = { navigationState, jumpTo, position };
  return (
    <View
      style={[styles.fill, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {renderTabBar ? (
        renderTabBar(bar)
      ) : (
        <TabBar
          {...bar}
          isTabViewWithTwoRouteOnly={isTabViewWithTwoRouteOnly}
          onTabPress={pressTab}
          tabBarOnLayout={tabBarOnLayout}
          style={tabBarContainerStyle}
          separatorStyle={separatorStyle}
        />
      )}
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        scrollEnabled={swipeEnabled}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onScrollBeginDrag={() => {
          destination.current = null;
        }}
        onContentSizeChange={() => pages.current?.scrollTo({ x: index * width, animated: false })}
        style={styles.fill}
        contentContainerStyle={styles.pages}
      >
        {routes.map((route, page) => (
          <InertView key={route.key} when={page !== index} style={[styles.pages, { width }]}>
            {(shouldRenderOthers || page === index) && renderScene({ route, jumpTo })}
          </InertView>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Lists inside a page need a definite height to scroll.
  pages: { height: '100%' },
});
