import { Icon, useTheme } from '@tivra-uikit';
import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { tabPictures } from './tabPictures';

const to = (value: number, duration: number) =>
  withTiming(value, { duration, easing: Easing.linear });

const shake = () => withSequence(to(25, 100), to(-25, 100), to(0, 100));
const pulse = () => withSequence(to(1.2, 200), to(1, 200));
const halfTurn = () => withSequence(to(180, 400), to(0, 0));

type TabIconProps = { focused: boolean };

function TabIcon({
  focused,
  picture,
  motion,
  animates = 'rotate',
  testID,
}: TabIconProps & {
  picture: { outline: string; filled: string };
  motion: () => number;
  animates?: 'rotate' | 'scale';
  testID?: string;
}) {
  const { sizing } = useTheme();
  const value = useSharedValue(animates === 'scale' ? 1 : 0);
  const style = useAnimatedStyle(() => ({
    transform: animates === 'scale' ? [{ scale: value.value }] : [{ rotate: `${value.value}deg` }],
  }));

  useEffect(() => {
    if (focused) value.set(motion());
  }, [focused, motion, value]);

  return (
    <Animated.View style={style} testID={testID}>
      <Icon
        svg={focused ? picture.filled : picture.outline}
        size={sizing.m}
        color="interactiveForegroundBalanced"
      />
    </Animated.View>
  );
}

export const FoodTabIcon = ({ focused }: TabIconProps) => (
  <TabIcon focused={focused} picture={tabPictures.food} motion={shake} />
);

export const BenefitsTabIcon = ({ focused }: TabIconProps) => (
  <TabIcon focused={focused} picture={tabPictures.benefits} motion={pulse} animates="scale" />
);

export const DiscountTabIcon = ({ focused }: TabIconProps) => (
  <TabIcon
    focused={focused}
    picture={tabPictures.discount}
    motion={halfTurn}
    testID="tivra-discount-tab"
  />
);

export const MySubventionTabIcon = ({ focused }: TabIconProps) => (
  <TabIcon focused={focused} picture={tabPictures.grants} motion={shake} />
);
