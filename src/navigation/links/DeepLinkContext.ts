import { createContext, useContext } from 'react';

export const DeepLinkEnum = { NAVIGATION: 'NAVIGATION' } as const;

export type DeepLink = {
  /** The link's path: the same place has the same id. */
  id: string;
  type: (typeof DeepLinkEnum)[keyof typeof DeepLinkEnum];
  action: () => Promise<void>;
  /** It came before the home, and opens together with it. */
  isEarly?: boolean;
};

export type DeepLinks = {
  /** What waits for the home to be ready, in the order of arrival. */
  deepLinksState: readonly DeepLink[];
  addDeepLink: (link: DeepLink) => void;
  removeDeepLink: (id: string) => void;
  isHomeScreenReady: boolean;
  setIsHomeScreenReady: (isReady: boolean) => void;
};

export const DeepLinkContext = createContext<DeepLinks>({
  deepLinksState: [],
  addDeepLink: () => undefined,
  removeDeepLink: () => undefined,
  isHomeScreenReady: false,
  setIsHomeScreenReady: () => undefined,
});

export const useDeepLinkContext = (): DeepLinks => useContext(DeepLinkContext);
