import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useTheme } from '../../theme';
import { BottomSnackbarContext } from './BottomSnackbarContext';
import { SnackbarContext } from './SnackbarContext';
import { getSnackbarStyle } from './snackbarStyles';
import type { SnackbarConfig, SnackbarType } from './snackbarTypes';

const TIME_ON_SCREEN = 5000;
const TIME_TO_LEAVE = 1000;

interface HandledSnackbar {
  id?: number;
  type?: SnackbarType;
  onClose?: () => void;
}

/**
 * Lifecycle of a snackbar: it enters, times out, and is removed from its manager's list. A held one
 * doesn't time out until a newer one appears.
 */
export function useSnackbarHandler(
  translateState: SharedValue<number>,
  { id, type, onClose }: HandledSnackbar,
  config: SnackbarConfig | undefined,
  isHeld: boolean,
) {
  const theme = useTheme();
  const top = useContext(SnackbarContext);
  const bottom = useContext(BottomSnackbarContext);
  const hide = config?.fromBottom ? bottom.hideBottomSnackbar : top.hideSnackbar;
  const newest = (config?.fromBottom ? bottom : top).snackbars.at(-1);
  const isStaying = config?.permanent || (isHeld && newest?.id === id);
  const isLeaving = useRef(false);

  function closeSnackbar(closing?: number) {
    if (closing === undefined || isLeaving.current) return;
    isLeaving.current = true;
    onClose?.();
    translateState.set(0);
    setTimeout(() => hide(closing), TIME_TO_LEAVE);
  }

  const closeAfterItsTime = useEffectEvent(() => closeSnackbar(id));
  useEffect(() => translateState.set(1), [translateState]);
  useEffect(() => {
    if (isStaying) return undefined;
    const timer = setTimeout(closeAfterItsTime, TIME_ON_SCREEN);
    return () => clearTimeout(timer);
  }, [isStaying]);

  return {
    handleType: getSnackbarStyle(type, theme),
    closeSnackbar,
    handleSwipeSnackbar: hide,
    isLeaving,
  };
}
