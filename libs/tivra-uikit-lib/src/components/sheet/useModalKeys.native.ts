import { useEffect, useEffectEvent, type RefObject } from 'react';
import { BackHandler, type View } from 'react-native';

/** While its caller is drawn, the system's back button asks it to close. */
export function useModalKeys(_panel: RefObject<View | null>, onRequestClose: () => void) {
  const requestClose = useEffectEvent(onRequestClose);
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      requestClose();
      return true;
    });
    return () => listener.remove();
  }, []);
}
