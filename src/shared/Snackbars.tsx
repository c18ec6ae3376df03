import { useState, type PropsWithChildren } from 'react';

import { useAuth } from '@/core/session';
import { BottomSnackbarManager, SnackbarManager } from '@qirv-uikit';
import { SnackbarProviderV2 } from '@tivra-uikit';

/** Hosts the snackbars of both kits. Cleared at sign-out, so that the next user can't read them. */
export function Snackbars({ children }: PropsWithChildren) {
  const { isSignout } = useAuth();
  // Changes at sign-out only: messages of the welcome screen survive the sign-in.
  const [audience, setAudience] = useState({ isSignout, number: 0 });
  if (audience.isSignout !== isSignout) {
    setAudience({ isSignout, number: audience.number + Number(isSignout) });
  }
  const { number } = audience;
  return (
    <BottomSnackbarManager audience={number}>
      <SnackbarManager audience={number}>
        <SnackbarProviderV2 audience={number}>{children}</SnackbarProviderV2>
      </SnackbarManager>
    </BottomSnackbarManager>
  );
}
