import { requireNativeModule } from 'expo';
import type { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { writeCacheFile } from '@/platform/cacheFile';
import type { PdfViewProps } from '@/platform/PdfView.types';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

/** From modules/phone-system, on Android only. */
type PdfPages = { draw: (document: string) => Promise<string[]> };

const toImageTag = (jpeg: string) => `<img src="data:image/jpeg;base64,${jpeg}" width="100%">`;

/**
 * Writes the PDF to a file for the web view. Android's can't show PDFs, so there the file
 * is an HTML page with an image of each page. Passed as a string instead, a long document
 * would be dropped.
 */
async function writeFileForWebView(dataUrl: string): Promise<File> {
  const [, document = ''] = dataUrl.split(',');
  const name = createUuid();
  if (system.os === 'ios') return writeCacheFile('shown', `${name}.pdf`, document);
  const pages = await requireNativeModule<PdfPages>('PdfPages').draw(document);
  const head = '<meta name="viewport" content="width=device-width, maximum-scale=5">';
  const html = `${head}<body style="margin:0">${pages.map(toImageTag).join('')}</body>`;
  return writeCacheFile('shown', `${name}.html`, html, 'utf8');
}

export function PdfView({ uri, onError }: PdfViewProps) {
  const [fileUri, setFileUri] = useState<string>();
  const [hasReloaded, setHasReloaded] = useState(false);
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    const writing = writeFileForWebView(uri);
    writing.then((file) => setFileUri(file.uri)).catch(() => reportError());
    return () => void writing.then((file) => file.delete()).catch(() => undefined);
  }, [uri]);

  /**
   * The system has killed the web view for lack of memory. It is reloaded once; the second time,
   * the document is too large.
   */
  const reload = () => (hasReloaded ? onError() : setHasReloaded(true));

  if (!fileUri) return null;
  return (
    <WebView
      key={String(hasReloaded)}
      source={{ uri: fileUri }}
      allowFileAccess
      originWhitelist={['*']}
      javaScriptEnabled={false}
      setDisplayZoomControls={false}
      onError={onError}
      onContentProcessDidTerminate={reload}
      onRenderProcessGone={reload}
      style={styles.document}
    />
  );
}

const styles = StyleSheet.create({ document: { flex: 1 } });
