import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useTheme } from '../../theme';
import { BottomSnackbarContext } from './BottomSnackbarContext';
import { SnackbarContext } from './SnackbarContext';
import { getSnackbarStyle } from './snackbarStyles';
import type { SnackbarConfig, SnackbarType } from './snackbarTypes';

const DISPLAY_TIME = 5000;
const EXIT_TIME = 1000;

interface HandledSnackbar {
  id?: number;
  type?: SnackbarType;
  onClose?: () => void;
}

/**
 * Lifecycle of a snackbar: it enters, times out, and is removed from its manager's list. While
 * `isSuspended`, it doesn't time out until a newer one appears.
 */
export function useSnackbarHandler(
  translateState: SharedValue<number>,
  { id, type, onClose }: HandledSnackbar,
  config: SnackbarConfig | undefined,
  isSuspended: boolean,
) {
  const theme = useTheme();
  const top = useContext(SnackbarContext);
  const bottom = useContext(BottomSnackbarContext);
  const hide = config?.fromBottom ? bottom.hideBottomSnackbar : top.hideSnackbar;
  const newest = (config?.fromBottom ? bottom : top).snackbars.at(-1);
  const hasNoTimeout = config?.permanent || (isSuspended && newest?.id === id);
  const isLeaving = useRef(false);

  function closeSnackbar(closingId?: number) {
    if (closingId === undefined || isLeaving.current) return;
    isLeaving.current = true;
    onClose?.();
    translateState.set(0);
    setTimeout(() => hide(closingId), EXIT_TIME);
  }

  const handleTimeout = useEffectEvent(() => closeSnackbar(id));
  useEffect(() => translateState.set(1), [translateState]);
  useEffect(() => {
    if (hasNoTimeout) return undefined;
    const timer = setTimeout(handleTimeout, DISPLAY_TIME);
    return () => clearTimeout(timer);
  }, [hasNoTimeout]);

  return {
    handleType: getSnackbarStyle(type, theme),
    closeSnackbar,
    handleSwipeSnackbar: hide,
    isLeaving,
  };
}
