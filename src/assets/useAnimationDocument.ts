import { useEffect, useState } from 'react';

import type { AnimationDocument, AnimationSource } from './AnimationProps';

interface Loaded {
  source: AnimationSource;
  document: AnimationDocument;
}

/** The source's document, or undefined while it loads. */
export function useAnimationDocument(source: AnimationSource): AnimationDocument | undefined {
  const [loaded, setLoaded] = useState<Loaded>();

  useEffect(() => {
    if (typeof source !== 'function') return;
    let isActive = true;
    source().then(
      (document) => isActive && setLoaded({ source, document }),
      (error: unknown) => console.warn('An animation could not be loaded', error),
    );
    return () => {
      isActive = false;
    };
  }, [source]);

  if (typeof source !== 'function') return source;
  return loaded?.source === source ? loaded.document : undefined;
}
