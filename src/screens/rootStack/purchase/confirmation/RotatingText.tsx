import { useEffect, useState } from 'react';
import Animated, { FadeIn, ReduceMotion } from 'react-native-reanimated';

import { useLocalization } from '@/core/localization';
import { Text } from '@tivra-uikit';

const keys = [
  'purchaseConfirmationScreen.purchasePendingSecondary',
  'purchaseConfirmationScreen.purchasePendingSecondary1',
  'purchaseConfirmationScreen.purchasePendingSecondary2',
  'purchaseConfirmationScreen.purchasePendingSecondary3',
] as const;

const INTERVAL = 3000;
const enter = FadeIn.duration(250).reduceMotion(ReduceMotion.System);

/** Cycles through messages for as long as the user has to wait. */
export function RotatingText() {
  const { i18n } = useLocalization();
  const [count, setCount] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setCount((last) => last + 1), INTERVAL);
    return () => clearInterval(timer);
  }, []);

  return (
    <Animated.View key={count} entering={enter}>
      <Text textAlign="center" color="neutralForegroundPowerful">
        {i18n.t(keys[count % keys.length] ?? keys[0])}
      </Text>
    </Animated.View>
  );
}
