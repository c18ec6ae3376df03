import { useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';
import { InertView } from '@tivra-uikit/components/primitives/InertView';
import { useAutoPlay } from '@tivra-uikit/components/motion/useAutoPlay';
import { pageOffset, wrapProgress } from './pages';
import { AccessiblePages } from './AccessiblePages';

/** Maps a page's offset (0 is current, 1 next, -1 previous) to its style. */
type PageAnimation = (offset: number) => ViewStyle;

export interface PagingCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  width: number;
  height: number;
  /** The current page; changing it scrolls there. */
  index?: number;
  loop?: boolean;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  scrollAnimationDuration?: number;
  /** Updated with the progress in pages on every frame. */
  progress?: SharedValue<number>;
  onSnapToItem?: (index: number) => void;
  /** A worklet. By default, pages are laid out side by side. */
  customAnimation?: PageAnimation;
  style?: StyleProp<ViewStyle>;
}

/** Carousel that moves one page per swipe. */
export function PagingCarousel<Item>({
  data,
  renderItem,
  width,
  height,
  index: requestedIndex = 0,
  loop = true,
  autoPlay = false,
  autoPlayInterval = 2500,
  scrollAnimationDuration = 500,
  progress,
  onSnapToItem,
  customAnimation,
  style,
}: PagingCarouselProps<Item>) {
  const { length } = data;
  const position = useSharedValue(requestedIndex);
  const dragStart = useSharedValue(0);
  const [current, setCurrent] = useState(requestedIndex);
  const [isDragging, setIsDragging] = useState(false);
  const { isMoving, interactionProps, button } = useAutoPlay();

  const positionLabel = useContext(ControlLabelsContext).position(current + 1, length);

  const handleSnap = (index: number) => {
    setCurrent(index);
    onSnapToItem?.(index);
  };

  const moveTo = (page: number) => {
    'worklet';
    const target = loop ? page : Math.min(Math.max(page, 0), length - 1);
    position.set(
      withTiming(target, { duration: scrollAnimationDuration }, (finished) => {
        if (finished) scheduleOnRN(handleSnap, wrapProgress(target, length));
      }),
    );
  };

  const pan = Gesture.Pan()
    .enabled(length > 1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      dragStart.set(position.get());
      scheduleOnRN(setIsDragging, true);
    })
    .onUpdate(({ translationX }) => {
      const dragged = dragStart.get() - translationX / width;
      position.set(loop ? dragged : Math.min(Math.max(dragged, 0), length - 1));
    })
    .onEnd(({ velocityX }) => {
      const from = Math.round(dragStart.get());
      const projected = position.get() - velocityX / width / 5;
      moveTo(Math.min(Math.max(Math.round(projected), from - 1), from + 1));
    })
    .onFinalize(() => scheduleOnRN(setIsDragging, false));

  const turnPage = (by: 1 | -1) => moveTo(Math.round(position.get()) + by);
  const showPage = useEffectEvent((page: number) => {
    if (page !== current) moveTo(page);
  });
  useEffect(() => showPage(requestedIndex), [requestedIndex]);

  const advance = useEffectEvent(() => turnPage(1));
  const isPlaying = autoPlay && length > 1 && !isDragging && isMoving;
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(advance, autoPlayInterval);
    return () => clearInterval(timer);
  }, [isPlaying, autoPlayInterval]);

  useAnimatedReaction(
    () => wrapProgress(position.get(), length),
    (pages) => progress?.set(pages),
  );

  return (
    <View {...(autoPlay && interactionProps)}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <AccessiblePages
          turnPage={turnPage}
          positionLabel={length > 1 ? positionLabel : undefined}
          isPlaying={isPlaying}
          style={[{ width, height, overflow: 'hidden' }, style]}
        >
          {data.map((item, index) => (
            <Page
              key={index}
              index={index}
              length={length}
              loop={loop}
              width={width}
              position={position}
              isCurrent={index === current}
              animation={customAnimation}
            >
              {renderItem({ item, index })}
            </Page>
          ))}
        </AccessiblePages>
      </GestureDetector>
      {autoPlay && length > 1 && <View style={styles.button}>{button}</View>}
    </View>
  );
}

interface PageProps {
  index: number;
  length: number;
  loop: boolean;
  width: number;
  position: SharedValue<number>;
  isCurrent: boolean;
  animation?: PageAnimation;
  children: ReactNode;
}

function Page({ index, length, loop, width, position, isCurrent, animation, children }: PageProps) {
  const pageStyle = useAnimatedStyle(() => {
    const offset = pageOffset(index, position.get(), length, loop);
    return animation ? animation(offset) : { transform: [{ translateX: offset * width }] };
  });
  return (
    <Animated.View style={[styles.page, pageStyle]}>
      <InertView when={!isCurrent} style={styles.fill}>
        {children}
      </InertView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  fill: { flex: 1 },
  button: { position: 'absolute', right: 8, bottom: 8 },
});
