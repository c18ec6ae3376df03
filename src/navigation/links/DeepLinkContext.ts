import { createContext, useContext } from 'react';

export const DeepLinkEnum = { NAVIGATION: 'NAVIGATION' } as const;

export type DeepLink = {
  /** The link's path, so links to the same destination share an id. */
  id: string;
  type: (typeof DeepLinkEnum)[keyof typeof DeepLinkEnum];
  action: () => Promise<void>;
  /** Arrived before the home was ready: opens without delay as soon as it is. */
  isEarly?: boolean;
};

type DeepLinks = {
  /** Links waiting for the home to be ready, oldest first. */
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
