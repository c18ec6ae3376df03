import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import { system } from '@/platform/system';
import { WebView } from '@/platform/WebView';
import type { WebViewProps } from '@/platform/WebView.types';
import { View } from '@tivra-uikit';

import { GenericErrorComponent } from '../components/pages/GenericErrorComponent';
import { useIsTrueFor } from '../hooks/useIsTrueFor';
import { useKeyboardHeight } from '../hooks/useKeyboardHeight';

/**
 * After this time, the page is uncovered even if it is still loading, for example because of a slow
 * iframe.
 */
const COVER_TIMEOUT = 20_000;

/** Android 9 and older don't resize web views for the keyboard: it would cover the code field. */
const needsKeyboardInset = () =>
  system.os === 'android' && Number.parseInt(system.osVersion, 10) < 10;

interface PaymentPageProps extends Pick<WebViewProps, 'url' | 'shouldOpen'> {
  /** Covers the page until it has loaded. */
  cover: ReactNode;
}

/** The page of a bank, or of a payment service. */
export function PaymentPage({ url, shouldOpen, cover }: PaymentPageProps) {
  const { i18n } = useLocalization();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const isLate = useIsTrueFor(state === 'loading', COVER_TIMEOUT);
  const { keyboardHeight } = useKeyboardHeight();

  if (state === 'failed') {
    return (
      <GenericErrorComponent
        buttonLabel={i18n.t('genericErrorScreen.refetchButtonLabel')}
        onPress={() => setState('loading')}
      />
    );
  }
  return (
    <View flex={1} style={{ paddingBottom: needsKeyboardInset() ? keyboardHeight : 0 }}>
      <WebView
        url={url}
        shouldOpen={shouldOpen}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && !isLate && (
        <View backgroundColor="neutralBackgroundBase" style={StyleSheet.absoluteFill}>
          {cover}
        </View>
      )}
    </View>
  );
}
