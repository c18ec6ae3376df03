import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { BottomSnackbarContext, getFontFamily, Icon, SnackbarType } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

const offlineIcon =
  '<svg viewBox="0 0 20 16" fill="none" stroke="#EA5B3A" stroke-width="1.8" stroke-linecap="round"><path d="M1.5 5.5a13 13 0 0 1 4-2.6M10 2c3.3 0 6.3 1.3 8.5 3.5M4.5 8.8a8.5 8.5 0 0 1 3-1.9M12.5 6.9a8.5 8.5 0 0 1 3 1.9M7.6 12a3.9 3.9 0 0 1 4.8 0M2.5 1l15 14"/></svg>';

/** Keeps a notice over every screen for as long as the app is offline. */
export function useOfflineBottomSnackbar(isScreenWithTab: boolean) {
  const { appFeatures } = useAppFeatures();
  const { i18n } = useLocalization();
  const { colors, fontSize, spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { isSnackbarShown, setIsScreenWithTab, showBottomSnackbar, hideBottomSnackbar } =
    useContext(BottomSnackbarContext);
  const notice = useRef<number | null>(null);
  const { isOffline, appState } = appFeatures;

  useEffect(() => setIsScreenWithTab(isScreenWithTab), [isScreenWithTab, setIsScreenWithTab]);

  const show = useEffectEvent(() => {
    const textStyle = {
      ...getFontFamily('Inter', 'medium'),
      fontSize: fontSize.fontSize85,
      marginLeft: spacing.spacing150,
      flexShrink: 1,
    };
    notice.current = showBottomSnackbar(
      i18n.t('offerWall.snackbarOffline'),
      SnackbarType.Error,
      {
        spacingFromBottom: bottom,
        hasRoomOnPages: true,
        permanent: true,
        numberOfLines: 1,
        textStyle,
      },
      <View style={[styles.icon, { backgroundColor: colors.white }]}>
        <Icon svg={offlineIcon} size={20} />
      </View>,
      <></>,
    );
  });
  const hide = useEffectEvent(() => {
    if (notice.current === null) return;
    hideBottomSnackbar(notice.current);
    notice.current = null;
  });

  useEffect(() => {
    if (!isOffline || appState === 'background') hide();
    else if (appState !== 'inactive' && !isSnackbarShown) show();
  }, [isOffline, appState, isSnackbarShown]);
}

const styles = StyleSheet.create({
  icon: { padding: 4, margin: -4, borderRadius: 14 },
});
