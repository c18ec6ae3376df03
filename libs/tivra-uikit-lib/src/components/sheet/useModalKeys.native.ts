import { useEffect, useEffectEvent, type RefObject } from 'react';
import { AccessibilityInfo, BackHandler, type View } from 'react-native';

import { openPanel } from './openPanels';

/**
 * While its caller is drawn: the system's back button asks it to close, and screen readers, which
 * begin at its top, find nothing else.
 */
export function useModalKeys(
  panel: RefObject<View | null>,
  onRequestClose: () => void,
  /** Another page opens beneath. */
  onLeave = onRequestClose,
) {
  const requestClose = useEffectEvent(onRequestClose);
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      requestClose();
      return true;
    });
    const closePanel = openPanel(panel, () => leave());
    if (panel.current) AccessibilityInfo.sendAccessibilityEvent(panel.current, 'focus');
    return () => {
      listener.remove();
      closePanel();
    };
  }, [panel]);
}
