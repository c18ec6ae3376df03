import { useState, type ReactNode } from 'react';

import { DeepLinkContext, type DeepLink } from './DeepLinkContext';

/** Queues pending links. Mounted above AuthProvider, so they survive a sign-out. */
export function DeepLinkProvider({ children }: { children: ReactNode }) {
  const [deepLinksState, setDeepLinksState] = useState<readonly DeepLink[]>([]);
  const [isHomeScreenReady, setIsHomeScreenReady] = useState(false);
  return (
    <DeepLinkContext
      value={{
        deepLinksState,
        addDeepLink: (link) =>
          setDeepLinksState((links) => [...links, { ...link, isEarly: !isHomeScreenReady }]),
        removeDeepLink: (id) =>
          setDeepLinksState((links) => links.filter((link) => link.id !== id)),
        isHomeScreenReady,
        setIsHomeScreenReady,
      }}
    >
      {children}
    </DeepLinkContext>
  );
}
