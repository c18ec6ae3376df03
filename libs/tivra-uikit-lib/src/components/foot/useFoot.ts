import { useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Owner = 'page' | 'sheet';
type Foot = { owner: Owner; height: number };

let feet: readonly Foot[] = [];
const watchers = new Set<() => void>();

function show(next: readonly Foot[]) {
  feet = next;
  watchers.forEach((watch) => watch());
}

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

/**
 * Keeps snackbars above a footer, such as a page's main button. Pass the returned function to the
 * footer's `onLayout`. `isShown` is false while another page covers it.
 */
export function useFoot(owner: Owner, isShown: boolean) {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isShown || height === 0) return undefined;
    const foot = { owner, height };
    show([...feet, foot]);
    return () => show(feet.filter((one) => one !== foot));
  }, [owner, isShown, height]);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}

const findHeight = (owner?: Owner) =>
  Math.max(0, ...feet.filter((foot) => !owner || foot.owner === owner).map(({ height }) => height));

/** Height of the tallest visible footer, optionally only of pages or of sheets. */
export const useFootHeight = (owner?: Owner) =>
  useSyncExternalStore(watch, () => findHeight(owner));
