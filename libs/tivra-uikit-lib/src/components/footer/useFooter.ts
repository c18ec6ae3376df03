import { useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Owner = 'page' | 'sheet';
type Footer = { owner: Owner; height: number };

let footers: readonly Footer[] = [];
const listeners = new Set<() => void>();

function setFooters(next: readonly Footer[]) {
  footers = next;
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Keeps snackbars above a footer, such as a page's main button. Pass the returned function to the
 * footer's `onLayout`. `isShown` is false while another page covers it.
 */
export function useFooter(owner: Owner, isShown: boolean) {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isShown || height === 0) return undefined;
    const footer = { owner, height };
    setFooters([...footers, footer]);
    return () => setFooters(footers.filter((other) => other !== footer));
  }, [owner, isShown, height]);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}

const getMaxHeight = (owner?: Owner) =>
  Math.max(
    0,
    ...footers.filter((footer) => !owner || footer.owner === owner).map(({ height }) => height),
  );

/** Height of the tallest visible footer, optionally only of pages or of sheets. */
export const useFooterHeight = (owner?: Owner) =>
  useSyncExternalStore(subscribe, () => getMaxHeight(owner));
