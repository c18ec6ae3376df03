import { createContext, use } from 'react';

import type { HomeTabs } from './useInitTabBar';

/** What the root navigator knows of the home's tabs, for the home. */
export const HomeTabsContext = createContext<HomeTabs | null>(null);

export function useHomeTabs(): HomeTabs {
  const tabs = use(HomeTabsContext);
  if (!tabs) throw new Error('The home stands inside the root navigator only.');
  return tabs;
}
