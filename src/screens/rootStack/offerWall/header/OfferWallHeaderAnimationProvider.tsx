import type { ReactNode } from 'react';

import { OfferWallHeaderAnimationContext } from './OfferWallHeaderAnimationContext';
import { useHeaderCollapse } from './useHeaderCollapse';

/** Shares the collapse state between a screen's list and the bars above it. */
export function OfferWallHeaderAnimationProvider({ children }: { children: ReactNode }) {
  return (
    <OfferWallHeaderAnimationContext value={useHeaderCollapse()}>
      {children}
    </OfferWallHeaderAnimationContext>
  );
}
