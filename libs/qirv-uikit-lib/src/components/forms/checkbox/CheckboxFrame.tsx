import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useEffect } from 'react';

import { HighlightedIconContainer } from '../../icon';

interface CheckboxFrameProps {
  size: number;
  borderColor: string;
  fillColor: string;
  isFilled: boolean;
  children: ReactNode;
}

/** The checkbox's square; its fill and mark fade together. */
export function CheckboxFrame({
  size,
  borderColor,
  fillColor,
  isFilled,
  children,
}: CheckboxFrameProps) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withSpring(isFilled ? 1 : 0));
  }, [isFilled, opacity]);
  const fillStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <HighlightedIconContainer size={size} style={[styles.frame, { borderColor }]}>
      <Animated.View style={[styles.fill, { backgroundColor: fillColor }, fillStyle]}>
        {children}
      </Animated.View>
    </HighlightedIconContainer>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 4, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
