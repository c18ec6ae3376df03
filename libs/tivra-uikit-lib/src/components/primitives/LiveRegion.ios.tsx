import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import type { LiveRegionProps } from './LiveRegion.types';

/** iOS has no live regions, so new and changed text is announced explicitly. */
export function LiveRegion({ words, announceOnMount }: LiveRegionProps) {
  const lastText = useRef(announceOnMount ? '' : words);
  useEffect(() => {
    if (!words || words === lastText.current) return;
    lastText.current = words;
    // Queued, so as not to interrupt what is being read, such as a pressed button.
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  return null;
}
