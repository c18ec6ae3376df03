import { ServerError } from '@apollo/client/errors';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Animation, Assets } from '@/assets';
import { isNetworkError } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { Button, Text, useScreenSpacing } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface LoadErrorProps {
  error: unknown;
  /** Tells the user what the failure means. Not shown offline. */
  problem?: string;
  /** Rejections are ignored: a repeated failure is shown here again. */
  onRetry: () => Promise<unknown> | void;
}

/**
 * Error page for content that could not be loaded. Retries on demand, and by itself once the phone
 * is back online. The header stays, and with it the way back.
 */
export function LoadError({ error, problem, onRetry }: LoadErrorProps) {
  const retry = () => void onRetry()?.catch(() => undefined);
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  // If a proxy responds in the gateway's place, the phone is not offline.
  const isOffline = isNetworkError(error) && !ServerError.is(error);
  const title = i18n.t(isOffline ? 'offlineScreen.title' : 'genericErrorScreen.title');
  useReconnection(retry);
  return (
    <ScrollView
      testID={isOffline ? 'tivra-load-offline' : 'tivra-load-error'}
      alwaysBounceVertical={false}
      style={{ backgroundColor: colors.neutralBackgroundBase }}
      contentContainerStyle={[styles.page, { padding: margin, paddingBottom: bottom + margin }]}
    >
      <Animation source={isOffline ? Assets.CONNECTION : Assets.ERROR} style={styles.animation} />
      {/* An alert doesn't label the heading around it, and Android only reads the outer text. */}
      <Text
        role="heading"
        aria-label={title}
        aria-live="polite"
        variant="headingL"
        textAlign="center"
      >
        <Text role="alert" variant="headingL" maxFontSizeMultiplier={1.4}>
          {title}
        </Text>
      </Text>
      {isOffline && <PurchasesLink />}
      {problem && !isOffline && (
        <Text variant="bodyM1" textAlign="center">
          {problem}
        </Text>
      )}
      <Button
        variant="small"
        label={i18n.t('genericErrorScreen.refetchButtonLabel')}
        onPress={retry}
      />
    </ScrollView>
  );
}

/** Calls the listener when the phone is back online. */
function useReconnection(listener: () => void) {
  const { isOffline } = useAppFeatures().appFeatures;
  const wasOffline = useRef(isOffline);
  const compare = useEffectEvent(() => {
    if (wasOffline.current && !isOffline) listener();
    wasOffline.current = isOffline;
  });
  useEffect(() => compare(), [isOffline]);
}

/** Purchased cards can be used offline. */
function PurchasesLink() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  if (useRoute().name === 'MyPurchases') return null;
  return (
    <>
      <Text variant="bodyM1" textAlign="center">
        {i18n.t('offlineScreen.description')}
      </Text>
      <Button
        label={i18n.t('offlineScreen.purchasesAccessButton')}
        onPress={() => navigation.navigate('MyPurchases')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  animation: { width: '100%', height: 100 },
});
