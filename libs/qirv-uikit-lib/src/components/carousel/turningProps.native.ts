import type { AccessibilityActionEvent, ViewProps } from 'react-native';

import type { Turning } from './Turning';

/**
 * Screen readers turn the pages by a swipe up or down. They then see one control, so what the pages
 * hold could no longer be pressed.
 */
export function turningProps({ turn, place, hasControls }: Turning): ViewProps {
  if (hasControls) return {};
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityValue: { text: place },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
      turn(nativeEvent.actionName === 'increment' ? 1 : -1);
    },
  };
}
