import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Animation, Assets } from '@/assets';
import { isNetworkError } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { Button } from '@qirv-uikit/components/button';
import { Text, useScreenSpacing, View } from '@qirv-uikit/components/primitives';

export interface PurchasesLoadFailureProps {
  error: unknown;
  onRetry: () => void;
}

/** In the place of a tab's cards; the other tabs, and the way back, stay within reach. */
export function PurchasesLoadFailure({ error, onRetry }: PurchasesLoadFailureProps) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const isOffline = isNetworkError(error);
  return (
    <View
      testID={isOffline ? 'tivra-purchases-offline' : 'tivra-purchases-error'}
      flex={1}
      justifyContent="center"
      gap="spacing200"
      paddingTop="spacing700"
      style={{ paddingHorizontal: margin, paddingBottom: bottom }}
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

const styles = StyleSheet.create({ animation: { width: '100%', height: 100 } });
