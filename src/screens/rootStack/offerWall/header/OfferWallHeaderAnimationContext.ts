import { createContext, useContext } from 'react';
import { makeMutable } from 'react-native-reanimated';

import type { HeaderCollapse } from './useHeaderCollapse';

const noop = () => undefined;

/** Without a provider nothing moves: the header stays where it is. */
export const OfferWallHeaderAnimationContext = createContext<HeaderCollapse>({
  headerHeight: 0,
  setHeaderHeight: noop,
  lastContentOffset: makeMutable(0),
  isHeaderCollapsed: makeMutable(false),
  scrollHandler: noop,
  resetScroll: noop,
});

export const useOfferWallHeaderAnimationProvider = () =>
  useContext(OfferWallHeaderAnimationContext);
