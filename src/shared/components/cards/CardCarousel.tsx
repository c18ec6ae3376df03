import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, type ListViewToken } from 'react-native';

import { Animation, type AnimationHandle } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { Text, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import type { PhysicalCardType } from '../../routes/params';
import { getCardTips, type CardTip } from './cardTips';

const viewabilityConfig = { itemVisiblePercentThreshold: 20 };

/** Tips for paying with a card. Only the visible ones are animated. */
export function CardCarousel({ type }: { type: PhysicalCardType }) {
  const { spacing } = useTheme();
  const { margin } = useScreenSpacing();
  const [visibleTips, setVisibleTips] = useState<readonly string[]>([]);
  // FlatList doesn't support changing `onViewableItemsChanged` after mounting.
  const [updateVisibleTips] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ListViewToken[] }) => {
        setVisibleTips(viewableItems.map(({ item }) => item.text));
      },
  );
  return (
    <FlatList
      testID="tivra-card-carousel-flatlist"
      horizontal
      // Makes it scrollable with the arrow keys.
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      data={getCardTips(type)}
      extraData={visibleTips}
      keyExtractor={({ text }) => text}
      renderItem={({ item }) => <Tip tip={item} isVisible={visibleTips.includes(item.text)} />}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={updateVisibleTips}
      style={styles.list}
      contentContainerStyle={{ gap: spacing.spacing200, paddingHorizontal: margin }}
    />
  );
}

function Tip({ tip, isVisible }: { tip: CardTip; isVisible: boolean }) {
  const { i18n } = useLocalization();
  const { borders } = useTheme();
  const { appState } = useAppFeatures().appFeatures;
  const animation = useRef<AnimationHandle>(null);

  // Phones stop animations while the app is in the background.
  useEffect(() => {
    if (appState === 'active') animation.current?.play();
  }, [appState]);

  return (
    <View
      width={240}
      gap="spacing100"
      padding="spacing200"
      backgroundColor="mainBackground"
      borderColor="grey200"
      borderWidth={borders.borderRegular}
      borderRadius="radii100"
    >
      <Animation
        ref={animation}
        source={tip.animation}
        speed={isVisible ? 1 : 0}
        style={styles.animation}
      />
      <Text variant="bodyS1">{i18n.t(tip.text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginTop: 8 },
  animation: { width: 64, height: 64 },
});
