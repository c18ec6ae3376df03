import { StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

import type { WebViewProps } from '@/platform/WebView.types';

/** A page of somebody else's inside a screen of ours. */
export function WebView({ url, mayOpen, onLoad, onError }: WebViewProps) {
  return (
    <PhoneWebView
      source={{ uri: url }}
      style={styles.page}
      onShouldStartLoadWithRequest={({ url: address }) => !address || mayOpen(address)}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
