import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

import type { LiveRegionProps } from './LiveRegion.types';

/** iOS has no live regions, so new and changed text is announced explicitly. */
export function LiveRegion({ text, announceOnMount }: LiveRegionProps) {
  const lastText = useRef(announceOnMount ? '' : text);
  useEffect(() => {
    if (!text || text === lastText.current) return;
    lastText.current = text;
    // Queued, so as not to interrupt what is being read, such as a pressed button.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return null;
}
