import { StyleSheet, View } from 'react-native';

import { Animation, Assets } from '@/assets';
import { isNetworkError } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { Button } from '@qirv-uikit/components/button';
import { Text, useScreenSpacing } from '@qirv-uikit/components/primitives';

export interface LoadFailureProps {
  error: unknown;
  onRetry: () => void;
}

/** In the place of what could not be loaded; the header, and with it the way back, stays. */
export function LoadFailure({ error, onRetry }: LoadFailureProps) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const isOffline = isNetworkError(error);
  return (
    <View
      testID={isOffline ? 'tivra-load-offline' : 'tivra-load-error'}
      style={[styles.page, { padding: margin }]}
    >
      <Animation source={isOffline ? Assets.CONNECTION : Assets.ERROR} style={styles.animation} />
      <Text role="heading" variant="headingL" textAlign="center">
        {i18n.t(isOffline ? 'offlineScreen.title' : 'genericErrorScreen.title')}
      </Text>
      <Button
        variant="small"
        label={i18n.t('genericErrorScreen.refetchButtonLabel')}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16 },
  animation: { width: '100%', height: 100 },
});
