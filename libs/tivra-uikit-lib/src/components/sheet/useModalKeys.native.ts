import { useEffect, useEffectEvent, useLayoutEffect, type RefObject } from 'react';
import { BackHandler, type ViewInstance } from 'react-native';

import { openPanel } from './openPanels';
import { onPanelClosing, onPanelOpening } from './pressGuard.native';
import { focusPanel, restoreFocus } from './screenReaderFocus';

/**
 * For anything that opens over a page. While mounted, Android's back button calls `onRequestClose`,
 * and screen readers stay inside the panel. Presses are ignored during its opening animation.
 */
export function useModalKeys(
  panel: RefObject<ViewInstance | null>,
  onRequestClose: () => void,
  /** Called when another page opens beneath the panel. */
  onForceClose = onRequestClose,
) {
  const requestClose = useEffectEvent(onRequestClose);
  const forceClose = useEffectEvent(onForceClose);
  useLayoutEffect(() => {
    onPanelOpening();
    return onPanelClosing;
  }, []);
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      requestClose();
      return true;
    });
    const closePanel = openPanel(panel, () => forceClose());
    focusPanel(panel);
    return () => {
      listener.remove();
      closePanel();
      restoreFocus();
    };
  }, [panel]);
}
