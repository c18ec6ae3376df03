import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Icon, useTheme } from '@tivra-uikit';

import type { homeTabs } from './homeTabs';

type TabIconProps = { tab: (typeof homeTabs)[number]; focused: boolean };

export function TabIcon({ tab, focused }: TabIconProps) {
  const { sizing } = useTheme();
  const { animates, play } = tab.motion;
  const value = useSharedValue(animates === 'scale' ? 1 : 0);
  const style = useAnimatedStyle(() => ({
    transform: animates === 'scale' ? [{ scale: value.value }] : [{ rotate: `${value.value}deg` }],
  }));

  useEffect(() => {
    if (focused) value.set(play());
  }, [focused, play, value]);

  return (
    <Animated.View style={style} testID={tab.testID}>
      <Icon
        svg={focused ? tab.picture.filled : tab.picture.outline}
        size={sizing.m}
        color="interactiveForegroundBalanced"
      />
    </Animated.View>
  );
}
