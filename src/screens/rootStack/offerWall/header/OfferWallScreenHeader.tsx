import { useNavigation } from '@react-navigation/native';
import type { LayoutChangeEvent } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { useOfferWallInfos } from '@/data/shops';
import { SearchBar } from '@/shared/components';
import { useScreenSpacing, View, type ViewProps } from '@qirv-uikit';

import { useOfferWallHeaderAnimationProvider } from './OfferWallHeaderAnimationContext';

/** Opens the search. Scrolls away with the first shops. */
export function OfferWallScreenHeader({ style, ...rest }: ViewProps) {
  const { offerWallInfos, setOfferWallInfos } = useOfferWallInfos();
  const { headerHeight, setHeaderHeight, lastContentOffset } =
    useOfferWallHeaderAnimationProvider();
  const { margin } = useScreenSpacing();
  const navigation = useNavigation();

  const move = useAnimatedStyle(() => ({
    transform: [{ translateY: -lastContentOffset.get() }],
  }));
  const fade = useAnimatedStyle(() => ({
    opacity: headerHeight
      ? interpolate(
          lastContentOffset.get(),
          [0, 0.2 * headerHeight, headerHeight],
          [1, 0.01, 0],
          Extrapolation.CLAMP,
        )
      : 1,
  }));

  function measure({ nativeEvent }: LayoutChangeEvent) {
    if (headerHeight === 0) setHeaderHeight(Math.round(nativeEvent.layout.height));
  }

  function openSearch() {
    setOfferWallInfos({ isSearchModalVisible: true });
    navigation.navigate('OfferWallSearch', { fromOfferwall: true });
  }

  if (offerWallInfos.filteredShopId.length > 0) return null;
  return (
    <Animated.View style={move}>
      <Animated.View style={fade}>
        <View
          testID="offerwall-search-header"
          backgroundColor="white"
          paddingTop="spacing50"
          paddingBottom="spacing100"
          onLayout={measure}
          {...rest}
          style={[{ paddingHorizontal: margin }, style]}
        >
          <SearchBar text="" disabled onPress={openSearch} />
        </View>
      </Animated.View>
    </Animated.View>
  );
}
