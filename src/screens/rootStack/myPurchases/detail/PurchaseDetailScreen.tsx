import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { isActivated, isShipped } from '@/data/purchasedCards';
import type { RootStackParams } from '@/shared/routes';
import { TabView, View, type BottomModalV2Ref } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { ArchivingAndSharingModal } from '../archive/ArchivingAndSharingModal';
import { ActivationBar } from '../multiShop/ActivationBar';
import { TabsWithPillsSelector } from '../tabs/TabsWithPillsSelector';
import { useCurrentCard } from '../voucher/useCurrentCard';
import { getDetailTabs } from './detailTabs';
import { PurchaseDetailScreenContentHeaderImage } from './PurchaseDetailScreenContentHeaderImage';
import { PurchaseDetailScreenTab } from './PurchaseDetailScreenTab';
import { useScrollAnimationWithTabs } from './useScrollAnimationWithTabs';

/** Height of the collapsed header, below the status bar. */
const HEADER_HEIGHT = 56;
const EXPANDED_HEIGHT = 246;
const PADDING_TOP_TAB_BAR = 16;
const GAP_UNDER_TAB_BAR = 8;

const tabTitles = {
  tabInShop: 'purchaseDetail.tabInShop',
  tabInWeb: 'purchaseDetail.tabInInternet',
  tabMyCard: 'purchaseDetail.tabMyCard',
  tabTransactions: 'purchaseDetail.tabTransactions',
  tabDetail: 'purchaseDetail.tabDetail',
} as const;

/** One purchased card: how to use it, and what was ordered. */
export function PurchaseDetailScreen() {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { item, consumed } = useRoute<RouteProp<RootStackParams, 'PurchaseDetailModal'>>().params;
  const card = useCurrentCard(item);

  const [tabBarHeight, setTabBarHeight] = useState(80);

  const heightCollapsed = HEADER_HEIGHT + top;
  const headerDiff = EXPANDED_HEIGHT - heightCollapsed;
  const { index, setIndex, currentScroll, scrollHandler, onGetRef, sync } =
    useScrollAnimationWithTabs({ heightCollapsed, heightExpanded: EXPANDED_HEIGHT });
  const translateY = useDerivedValue(() => -Math.min(Math.max(currentScroll.get(), 0), headerDiff));
  const tabBarMotion = useAnimatedStyle(() => ({
    transform: [{ translateY: translateY.get() * (1 + PADDING_TOP_TAB_BAR / headerDiff) }],
  }));

  const routes = getDetailTabs(card, consumed).map((key) => ({
    key,
    title: i18n.t(tabTitles[key]),
  }));
  const actions = useRef<Pick<BottomModalV2Ref, 'present'>>(null);
  const showActions = () => actions.current?.present();
  const isReadyToActivate = isShipped(card) && !isActivated(card);
  const alignPages = () => sync(routes[index]?.key);

  function changeTab(next: number) {
    alignPages();
    setIndex(next);
  }

  return (
    <View flex={1} backgroundColor="white">
      <PurchaseDetailScreenContentHeaderImage
        card={card}
        translateY={translateY}
        headerDiff={headerDiff}
        height={EXPANDED_HEIGHT}
        barHeight={HEADER_HEIGHT}
        consumed={consumed}
        handleIconPress={showActions}
      />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={changeTab}
        renderTabBar={() =>
          !consumed && (
            <TabsWithPillsSelector
              routes={routes}
              tabIndex={index}
              onTabChange={changeTab}
              onLayout={({ nativeEvent }) => setTabBarHeight(nativeEvent.layout.height)}
              style={[styles.tabBar, tabBarMotion]}
            />
          )
        }
        renderScene={({ route }) => (
          <Animated.ScrollView
            ref={onGetRef(route.key)}
            showsVerticalScrollIndicator={false}
            decelerationRate="fast"
            scrollEventThrottle={16}
            onScroll={scrollHandler}
            onScrollEndDrag={alignPages}
            onMomentumScrollEnd={alignPages}
            contentContainerStyle={{
              // Every page is long enough to collapse the header.
              minHeight: height + headerDiff,
              paddingTop:
                EXPANDED_HEIGHT +
                (consumed ? spacing.spacing200 : tabBarHeight + GAP_UNDER_TAB_BAR),
              paddingBottom: bottom + spacing.spacing800,
            }}
          >
            <PurchaseDetailScreenTab
              routeKey={route.key}
              card={card}
              isCurrent={route.key === routes[index]?.key}
              consumed={consumed}
              handleRightPress={showActions}
            />
          </Animated.ScrollView>
        )}
      />
      {isReadyToActivate && routes[index]?.key === 'tabMyCard' && <ActivationBar card={card} />}
      <ArchivingAndSharingModal ref={actions} card={card} consumed={consumed} />
    </View>
  );
}

const styles = StyleSheet.create({
  tabBar: { top: EXPANDED_HEIGHT, paddingTop: PADDING_TOP_TAB_BAR },
});
