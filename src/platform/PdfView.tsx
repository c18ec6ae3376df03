import { useEffect, useEffectEvent, useState } from 'react';

import type { PdfViewProps } from '@/platform/PdfView.types';

const style = { flex: 1, width: '100%', border: 0 } as const;

/** Browsers only open large documents from a URL of their own, not from a data URL. */
async function createAddress(uri: string): Promise<string> {
  const file = await (await fetch(uri)).blob();
  if (!(await file.slice(0, 5).text()).startsWith('%PDF')) throw new Error('Not a PDF');
  return URL.createObjectURL(file);
}

export function PdfView({ uri, onError }: PdfViewProps) {
  const [address, setAddress] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const creation = createAddress(uri);
    creation.then(setAddress).catch(() => fail());
    return () => void creation.then(URL.revokeObjectURL).catch(() => undefined);
  }, [uri]);

  return address ? <iframe title="PDF" src={`${address}#toolbar=0`} style={style} /> : null;
}
