import { useEffect, useRef } from 'react';

import { removeFrameFromHistory } from '@/platform/browser/pageHistory';
import type { WebViewProps } from '@/platform/WebView.types';

const style = { flex: 1, width: '100%', border: 0 } as const;

/** The frame's URL; undefined for another origin, and for the browser's own error page. */
function readUrl(frame: HTMLIFrameElement): string | undefined {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

export function WebView({ url, shouldOpen, onLoad, onError }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => removeFrameFromHistory, []);

  function handleLoad() {
    const frameUrl = frame.current && readUrl(frame.current);
    if (frameUrl) {
      if (shouldOpen(frameUrl, true)) onLoad();
      return;
    }
    // The URL of a page of our own origin can be read, unless it is the browser's error page.
    const isReadable = new URL(url, location.href).origin === location.origin;
    if (isReadable) onError();
    else onLoad();
  }

  // Scripts are off: many URLs here return the app itself, which must not start a second time.
  return (
    <iframe
      ref={frame}
      src={url}
      title={url}
      sandbox="allow-forms allow-same-origin"
      style={style}
      onLoad={handleLoad}
    />
  );
}
