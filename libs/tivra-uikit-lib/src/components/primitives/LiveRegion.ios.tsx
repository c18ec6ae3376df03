import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import type { LiveRegionProps } from './LiveRegion.types';

/** iOS has no live regions, so new and changed text is announced explicitly. */
export function LiveRegion({ words, isNews }: LiveRegionProps) {
  const known = useRef(isNews ? '' : words);
  useEffect(() => {
    if (!words || words === known.current) return;
    known.current = words;
    // Queued, so as not to interrupt what is being read, such as a pressed button.
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  return null;
}
