import { StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

import type { WebViewProps } from '@/platform/WebView.types';

/** A page of somebody else's inside a screen of ours. */
export function WebView({ url, mayOpen, credentials, onLoad, onError }: WebViewProps) {
  return (
    <PhoneWebView
      source={{ uri: url }}
      style={styles.page}
      basicAuthCredential={credentials}
      // Android tells only of whole pages, and does not say so.
      onShouldStartLoadWithRequest={({ url: address, isTopFrame = true }) =>
        !address || mayOpen(address, isTopFrame)
      }
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
