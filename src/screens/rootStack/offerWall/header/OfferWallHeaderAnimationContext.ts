import { createContext, useContext } from 'react';
import { makeMutable } from 'react-native-reanimated';

import type { HeaderCollapse } from './useHeaderCollapse';

const nothing = () => undefined;

/** Without a provider nothing moves: the header stays where it is. */
export const OfferWallHeaderAnimationContext = createContext<HeaderCollapse>({
  headerHeight: 0,
  setHeaderHeight: nothing,
  lastContentOffset: makeMutable(0),
  isHeaderCollapsed: makeMutable(false),
  scrollHandler: nothing,
  resetScroll: nothing,
});

export const useOfferWallHeaderAnimationProvider = () =>
  useContext(OfferWallHeaderAnimationContext);
