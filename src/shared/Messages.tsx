import { useState, type PropsWithChildren } from 'react';

import { useAuth } from '@/core/session';
import { BottomSnackbarManager, SnackbarManager } from '@qirv-uikit';
import { SnackbarProviderV2 } from '@tivra-uikit';

/** Shows the short messages of both kits. They end with the session: nobody else is to read them. */
export function Messages({ children }: PropsWithChildren) {
  const { isSignout } = useAuth();
  // What the welcome screen tells belongs to whoever is signing in.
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
