import { AccessibilityInfo } from 'react-native';

/** iOS knows no live regions. */
export function announce(message: string) {
  AccessibilityInfo.announceForAccessibility(message);
}
