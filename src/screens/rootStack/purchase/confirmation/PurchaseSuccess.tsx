import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Animation, Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Text } from '@tivra-uikit';

export function PurchaseSuccess() {
  const { i18n } = useLocalization();
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(1, { duration: 1000, reduceMotion: ReduceMotion.System }));
  }, [progress]);

  const contentStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5], [0, 1], 'clamp'),
  }));
  const pictureStyle = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));

  return (
    <Animated.View testID="tivra-purchase-success" style={[styles.content, contentStyle]}>
      <Animated.View style={[styles.picture, pictureStyle]}>
        <Animation source={Assets.PURCHASE_SUCCESS} loop={false} style={styles.animation} />
      </Animated.View>
      <Text variant="headingMd" role="heading" aria-level={1} textAlign="center">
        {i18n.t('purchaseConfirmationScreen.purchaseSuccess')}
      </Text>
      <Text textAlign="center" color="neutralForegroundPowerful">
        {i18n.t('purchaseConfirmationScreen.purchaseSuccessDescription')}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  picture: { width: 180, height: 180, marginBottom: 8 },
  animation: { flex: 1 },
});
