import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import type { SpokenProps } from './Spoken.types';

/** An iPhone knows no live regions: it is told what has come or changed. */
export function Spoken({ words, isNews }: SpokenProps) {
  const known = useRef(isNews ? '' : words);
  useEffect(() => {
    if (!words || words === known.current) return;
    known.current = words;
    // What is being read, such as a pressed button, is read to its end.
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  return null;
}
