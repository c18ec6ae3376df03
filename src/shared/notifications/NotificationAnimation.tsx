import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Animation, Assets, type AnimationHandle } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';

/** Plays when the sheet opens, and again when the app returns to the foreground. */
export function NotificationAnimation() {
  const { i18n } = useLocalization();
  const { appState } = useAppFeatures().appFeatures;
  const film = useRef<AnimationHandle>(null);

  useEffect(() => {
    if (appState === 'active') film.current?.play();
  }, [appState]);

  return (
    <Animation
      ref={film}
      source={i18n.language === 'fr' ? Assets.NOTIFICATIONS_MODAL : Assets.NOTIFICATIONS_MODAL_EN}
      loop={false}
      resizeMode="cover"
      style={styles.film}
    />
  );
}

const styles = StyleSheet.create({ film: { flex: 1, marginBottom: 16 } });
