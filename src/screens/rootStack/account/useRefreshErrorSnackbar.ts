import { use, useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isNetworkError } from '@/core/gateway';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

/**
 * Shows a snackbar if visible data can't be refreshed. Being offline has its own notice, and without
 * any data the page itself shows the error.
 */
export function useRefreshErrorSnackbar(
  { data, error }: { data?: unknown; error?: unknown },
  text: string,
) {
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { bottom } = useSafeAreaInsets();
  const hasRefreshFailed = data !== undefined && error !== undefined && !isNetworkError(error);
  const showError = useEffectEvent(() =>
    showBottomSnackbar(text, SnackbarType.Error, { spacingFromBottom: bottom }),
  );
  useEffect(() => {
    if (hasRefreshFailed) showError();
  }, [hasRefreshFailed]);
}
