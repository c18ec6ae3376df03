import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PurchasedCard } from '@/data/purchasedCards';
import { formatMoney } from '@/shared/format';
import { CloseButton } from '@/shared/components';
import { Text, useScreenSpacing, View } from '@qirv-uikit';
import { ModalLayer, useModalKeys } from '@tivra-uikit';

import { RenderCardCodeInformation } from './RenderCardCodeInformation';
import { usePinchZoom } from './usePinchZoom';

export interface FullCodeBarScreenProps {
  uri: string;
  ratio: number | undefined;
  card: PurchasedCard;
  onClose: () => void;
}

/** The barcode in full screen, rotated to use the screen's longer side. */
export function FullCodeBarScreen(props: FullCodeBarScreenProps) {
  return (
    <ModalLayer onRequestClose={props.onClose}>
      <GestureHandlerRootView style={styles.page}>
        <FullCodeBar {...props} />
      </GestureHandlerRootView>
    </ModalLayer>
  );
}

function FullCodeBar({ uri, ratio = 2, card, onClose }: FullCodeBarScreenProps) {
  const insets = useSafeAreaInsets();
  const { margin } = useScreenSpacing();
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const { gesture, zoom } = usePinchZoom(frame);
  const length = Math.min(frame.height, frame.width * ratio);
  const page = useRef<ViewInstance>(null);
  useModalKeys(page, onClose);

  return (
    <Animated.View
      ref={page}
      role="dialog"
      aria-modal
      aria-label={card.shop?.name ?? undefined}
      testID="tivra-code-bar-full-screen"
      entering={FadeIn}
      style={[
        styles.page,
        styles.full,
        {
          paddingTop: insets.top + margin,
          paddingBottom: insets.bottom + margin,
          paddingHorizontal: margin,
        },
      ]}
    >
      <View flexDirection="row" alignItems="center" gap="spacing200">
        <View flex={1}>
          <Text variant="headingL">{formatMoney(card.price)}</Text>
          <Text variant="bodyM1" numberOfLines={1}>
            {card.shop?.name}
          </Text>
        </View>
        <CloseButton size={28} style={styles.close} onPressClose={onClose} />
      </View>
      <GestureDetector gesture={gesture}>
        <View
          flex={1}
          overflow="hidden"
          onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
        >
          <Animated.View style={[styles.picture, zoom]}>
            <Image
              source={uri}
              cachePolicy="memory"
              contentFit="contain"
              style={[styles.rotated, { width: length, height: length / ratio }]}
            />
          </Animated.View>
        </View>
      </GestureDetector>
      <RenderCardCodeInformation codes={card.codes} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  full: { gap: 16, backgroundColor: 'white' },
  close: { alignSelf: 'center' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rotated: { transform: [{ rotate: '90deg' }] },
});
