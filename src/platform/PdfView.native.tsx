import { requireNativeModule } from 'expo';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { PdfViewProps } from '@/platform/PdfView.types';
import { system } from '@/platform/system';

/** Of modules/pdf-pages, which only Android has. */
type PdfPages = { draw: (document: string) => Promise<string[]> };

const page = (picture: string) => `<img src="data:image/png;base64,${picture}" width="100%">`;

/** Android's web view shows pictures, but no PDFs. */
async function drawPages(uri: string): Promise<string> {
  const [, document = ''] = uri.split(',');
  const pages = await requireNativeModule<PdfPages>('PdfPages').draw(document);
  const head = '<meta name="viewport" content="width=device-width, maximum-scale=5">';
  return `${head}<body style="margin:0">${pages.map(page).join('')}</body>`;
}

export function PdfView({ uri, onError }: PdfViewProps) {
  const [html, setHtml] = useState<string>();
  const isDrawn = system.os === 'android';
  const fail = useEffectEvent(onError);

  useEffect(() => {
    if (isDrawn) drawPages(uri).then(setHtml, () => fail());
  }, [uri, isDrawn]);

  if (isDrawn && !html) return null;
  return (
    <WebView
      source={html ? { html } : { uri }}
      originWhitelist={['*']}
      javaScriptEnabled={false}
      setDisplayZoomControls={false}
      onError={onError}
      style={styles.document}
    />
  );
}

const styles = StyleSheet.create({ document: { flex: 1 } });
