import type { ReactNode } from 'react';

import { OfferWallHeaderAnimationContext } from './OfferWallHeaderAnimationContext';
import { useHeaderCollapse } from './useHeaderCollapse';

/** Lets a screen's list and the bars over it share one collapse. */
export function OfferWallHeaderAnimationProvider({ children }: { children: ReactNode }) {
  return (
    <OfferWallHeaderAnimationContext value={useHeaderCollapse()}>
      {children}
    </OfferWallHeaderAnimationContext>
  );
}
