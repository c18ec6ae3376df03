import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import { InertView } from '../primitives/InertView';
import { ignoreClick } from './ignoreClick';
import { isOpenAfterSwipe } from './isOpenAfterSwipe';
import type { SwipeableRow } from './SwipeableItemListContext';

interface SwipeableItemListWrapperProps {
  ref?: Ref<SwipeableRow>;
  children: ReactNode;
  renderRightActions?: () => ReactNode;
  /** Moves the row and its actions together. */
  translateX?: SharedValue<number>;
  rightThreshold: number;
  /** Called when the row starts to open. */
  onOpen: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
}

/** Can be swiped to the left by the width of its actions. */
export function SwipeableItemListWrapper({
  ref,
  children,
  renderRightActions,
  translateX,
  rightThreshold,
  onOpen,
  containerStyle,
  childrenContainerStyle,
}: SwipeableItemListWrapperProps) {
  const row = useAnimatedRef<Animated.View>();
  /** An empty view after the last action, to measure how far the row has to open. */
  const endOfActions = useAnimatedRef<Animated.View>();
  const x = useSharedValue(0);
  const startX = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (!isOpen) return;
    scheduleOnUI(() => {
      'worklet';
      const rowBox = measure(row);
      const endBox = measure(endOfActions);
      if (rowBox && endBox) x.set(withTiming(endBox.pageX - rowBox.pageX - rowBox.width, motion));
    });
  }, [isOpen, row, endOfActions, x]);

  function onSwipeEnd(willBeOpen: boolean) {
    setIsOpen(willBeOpen);
    if (willBeOpen && !isOpen) onOpen();
  }
  function close() {
    setIsOpen(false);
    x.set(withTiming(0, motion));
  }
  useImperativeHandle(ref, () => ({ close }));

  const pan = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onStart(() => {
      startX.set(x.get());
      scheduleOnRN(ignoreClick);
    })
    .onUpdate(({ translationX }) => {
      x.set(Math.min(0, startX.get() + translationX));
    })
    .onEnd(({ translationX }) => {
      const wasOpen = startX.get() < 0;
      const willBeOpen = isOpenAfterSwipe(wasOpen, translationX, rightThreshold);
      // A row that is only opening now continues once its actions have been measured.
      if (wasOpen || !willBeOpen) x.set(withTiming(willBeOpen ? startX.get() : 0, motion));
      scheduleOnRN(onSwipeEnd, willBeOpen);
    });

  const offset = useAnimatedStyle(() => ({
    transform: [{ translateX: translateX?.get() ?? 0 }],
  }));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));

  return (
    <View style={[styles.clipped, containerStyle]}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View ref={row} style={offset}>
          <InertView when={!isOpen} style={styles.actions}>
            {renderRightActions?.()}
            <Animated.View ref={endOfActions} collapsable={false} />
          </InertView>
          <Animated.View style={[childrenContainerStyle, slide]}>
            {children}
            {isOpen && (
              <Pressable
                accessible={false}
                tabIndex={-1}
                onPress={close}
                style={StyleSheet.absoluteFill}
              />
            )}
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const motion = { duration: 200 };

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  actions: { ...StyleSheet.absoluteFill, flexDirection: 'row-reverse' },
});
