import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Animation, Assets, type AnimationHandle } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';

/** The animation's width divided by its height. */
const ASPECT_RATIO = 1080 / 1240;
/** Below this height nothing can be made out. */
const MIN_HEIGHT = 100;

/** Plays when the sheet opens, and again when the app returns to the foreground. */
export function NotificationAnimation() {
  const { i18n } = useLocalization();
  const { appState } = useAppFeatures().appFeatures;
  const animation = useRef<AnimationHandle>(null);
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (appState === 'active') animation.current?.play();
  }, [appState]);

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.container}
    >
      {height >= MIN_HEIGHT && (
        <Animation
          ref={animation}
          source={
            i18n.language === 'fr' ? Assets.NOTIFICATIONS_MODAL : Assets.NOTIFICATIONS_MODAL_EN
          }
          loop={false}
          resizeMode="cover"
          // If there is little height, an animation as wide as the sheet would lose its top and bottom.
          style={[styles.animation, { maxWidth: height * ASPECT_RATIO }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', marginBottom: 16 },
  animation: { flex: 1, width: '100%' },
});
