import { createContext, useContext } from 'react';

interface PopOverScope {
  /** The pop-over whose panel is open, if any. */
  openId: string | undefined;
  showPopOver: (id: string) => void;
  hidePopOver: () => void;
}

export const PopOverContext = createContext<PopOverScope | undefined>(undefined);

export function usePopOver(): PopOverScope {
  const scope = useContext(PopOverContext);
  if (!scope) throw new Error("Can't find a PopOverProvider above. Wrap the PopOver in one.");
  return scope;
}
