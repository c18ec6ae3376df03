import { requireNativeModule } from 'expo';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { writeCacheFile } from '@/platform/cacheFile';
import type { PdfViewProps } from '@/platform/PdfView.types';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

/** Of modules/pdf-pages, which only Android has. */
type PdfPages = { draw: (document: string) => Promise<string[]> };

type Shown = { source: { html: string } | { uri: string }; forget?: () => void };

const page = (picture: string) => `<img src="data:image/png;base64,${picture}" width="100%">`;

/** Android's web view shows pictures, but no PDFs; an iPhone's shows PDFs, but only from files. */
async function open(uri: string): Promise<Shown> {
  const [, document = ''] = uri.split(',');
  if (system.os === 'ios') {
    const file = writeCacheFile('shown', `${createUuid()}.pdf`, document);
    return { source: { uri: file.uri }, forget: () => file.delete() };
  }
  const pages = await requireNativeModule<PdfPages>('PdfPages').draw(document);
  const head = '<meta name="viewport" content="width=device-width, maximum-scale=5">';
  return { source: { html: `${head}<body style="margin:0">${pages.map(page).join('')}</body>` } };
}

export function PdfView({ uri, onError }: PdfViewProps) {
  const [source, setSource] = useState<Shown['source']>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const opening = open(uri);
    opening.then((shown) => setSource(shown.source)).catch(() => fail());
    return () => void opening.then(({ forget }) => forget?.()).catch(() => undefined);
  }, [uri]);

  if (!source) return null;
  return (
    <WebView
      source={source}
      originWhitelist={['*']}
      javaScriptEnabled={false}
      setDisplayZoomControls={false}
      onError={onError}
      style={styles.document}
    />
  );
}

const styles = StyleSheet.create({ document: { flex: 1 } });
