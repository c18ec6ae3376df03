import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { PdfViewProps } from '@/platform/PdfView.types';

export function PdfView({ uri, onError }: PdfViewProps) {
  return (
    <WebView
      source={{ uri }}
      originWhitelist={['data:*']}
      onError={onError}
      style={styles.document}
    />
  );
}

const styles = StyleSheet.create({ document: { flex: 1 } });
