import { useSyncExternalStore } from 'react';

const app = {};
/** How each panel is closed by others than its user. */
const closers = new Map<object, () => void>();
/** What lies over one another, the app itself at the bottom. */
let panels: readonly object[] = [app];
const watchers = new Set<() => void>();

function show(next: readonly object[]) {
  panels = next;
  watchers.forEach((watch) => watch());
}

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

/** Lays a panel over everything; the answer takes it away again. */
export function openPanel(panel: object, close: () => void) {
  closers.set(panel, close);
  show([...panels, panel]);
  return () => {
    closers.delete(panel);
    show(panels.filter((one) => one !== panel));
  };
}

/** Clears the way for another page: what lay over the one before has nothing to do with it. */
export const closePanels = () => [...closers.values()].reverse().forEach((close) => close());

export const isOnTop = (panel: object) => panels.at(-1) === panel;

/** Whether something lies over an open panel, or over the app. */
export const useIsCovered = (panel: object = app) =>
  useSyncExternalStore(watch, () => panels.includes(panel) && !isOnTop(panel));
