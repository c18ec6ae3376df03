import { type ReactNode, useState } from 'react';

import { PopOverContext } from './PopOverContext';

/** At most one panel is open among the pop-overs inside. */
export function PopOverProvider({ children }: { children?: ReactNode }) {
  const [openId, setOpenId] = useState<string>();
  const hidePopOver = () => setOpenId(undefined);
  return (
    <PopOverContext value={{ openId, showPopOver: setOpenId, hidePopOver }}>
      {children}
    </PopOverContext>
  );
}
