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
 * Keeps notices off what stands at the lower edge, such as a page's one button: give the answer to
 * its `onLayout`. A foot that another page hides has `isShown` false.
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

/** How far the feet reach up: all of them, or those of sheets alone. */
export const useFootHeight = (owner?: Owner) =>
  useSyncExternalStore(watch, () => findHeight(owner));
