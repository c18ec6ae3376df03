import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** An iPhone knows no live regions: it is told what has come or changed. */
export function Spoken({ words }: { words: string }) {
  useEffect(() => {
    if (!words) return;
    // What is being read, such as a pressed button, is read to its end.
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  return null;
}
