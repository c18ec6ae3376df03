import { useState, type ReactNode } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { testId } from '../../testId';
import { isSwipedAway, SWIPE_DISTANCE } from './isSwipedAway';

interface SwipeableSnackbarWrapperProps {
  onSwipe: () => void;
  children: ReactNode;
}

/** Dismisses its content on a sideways swipe. */
export function SwipeableSnackbarWrapper({ onSwipe, children }: SwipeableSnackbarWrapperProps) {
  const [isDismissed, setIsDismissed] = useState(false);
  const x = useSharedValue(0);

  function dismiss() {
    onSwipe();
    setIsDismissed(true);
  }

  const pan = Gesture.Pan()
    .withTestId(testId('snackbar-swipe'))
    .activeOffsetX([-10, 10])
    .onStart(() => {
      x.set(withSpring(0));
    })
    .onUpdate(({ translationX }) => {
      x.set(translationX);
    })
    .onEnd(({ translationX }, finished) => {
      if (finished && isSwipedAway(translationX)) scheduleOnRN(dismiss);
      else x.set(withSpring(0));
    });

  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }],
    opacity: interpolate(Math.abs(x.get()), [0, SWIPE_DISTANCE], [1, 0], 'clamp'),
  }));

  if (isDismissed) return null;
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={shift}>{children}</Animated.View>
    </GestureDetector>
  );
}
