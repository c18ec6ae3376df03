import { createContext, use } from 'react';

import type { HomeTabs } from './useInitTabBar';

/** The home's tabs and their loading state, provided by the root navigator. */
export const HomeTabsContext = createContext<HomeTabs | null>(null);

export function useHomeTabs(): HomeTabs {
  const tabs = use(HomeTabsContext);
  if (!tabs) throw new Error('useHomeTabs only works inside the root navigator.');
  return tabs;
}
