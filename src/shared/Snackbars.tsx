import { useState, type PropsWithChildren } from 'react';

import { useAuth } from '@/core/session';
import { BottomSnackbarManager, SnackbarManager } from '@qirv-uikit';
import { SnackbarProviderV2 } from '@tivra-uikit';

/** Hosts the snackbars of both kits. Cleared at sign-out, so that the next user can't read them. */
export function Snackbars({ children }: PropsWithChildren) {
  const { isSignout } = useAuth();
  // Counts sign-outs only: snackbars of the welcome screen survive the sign-in.
  const [signOuts, setSignOuts] = useState({ isSignout, count: 0 });
  if (signOuts.isSignout !== isSignout) {
    setSignOuts({ isSignout, count: signOuts.count + Number(isSignout) });
  }
  return (
    <BottomSnackbarManager resetKey={signOuts.count}>
      <SnackbarManager resetKey={signOuts.count}>
        <SnackbarProviderV2 resetKey={signOuts.count}>{children}</SnackbarProviderV2>
      </SnackbarManager>
    </BottomSnackbarManager>
  );
}
