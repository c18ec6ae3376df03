import { useEffect, useEffectEvent, useState } from 'react';

import type { PdfViewProps } from '@/platform/PdfView.types';

const style = { flex: 1, width: '100%', border: 0 } as const;

/** Browsers only open large documents from a URL of their own, not from a data URL. */
async function createBlobUrl(uri: string): Promise<string> {
  const file = await (await fetch(uri)).blob();
  if (!(await file.slice(0, 5).text()).startsWith('%PDF')) throw new Error('Not a PDF');
  return URL.createObjectURL(file);
}

export function PdfView({ uri, onError }: PdfViewProps) {
  const [blobUrl, setBlobUrl] = useState<string>();
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    const creation = createBlobUrl(uri);
    creation.then(setBlobUrl).catch(() => reportError());
    return () => void creation.then(URL.revokeObjectURL).catch(() => undefined);
  }, [uri]);

  return blobUrl ? <iframe title="PDF" src={`${blobUrl}#toolbar=0`} style={style} /> : null;
}
