import { useSyncExternalStore } from 'react';

const app = {};
/** Callbacks that close a panel from code, e.g. when another page opens. */
const closers = new Map<object, () => void>();
/** The stack of open panels, with the app itself at the bottom. */
let panels: readonly object[] = [app];
const listeners = new Set<() => void>();

function setPanels(next: readonly object[]) {
  panels = next;
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Adds a panel to the top of the stack. Returns a function that removes it. */
export function openPanel(panel: object, close: () => void) {
  closers.set(panel, close);
  setPanels([...panels, panel]);
  return () => {
    closers.delete(panel);
    setPanels(panels.filter((other) => other !== panel));
  };
}

/** Closes all panels, the topmost first. Call it when another page opens. */
export const closePanels = () => [...closers.values()].reverse().forEach((close) => close());

export const isOnTop = (panel: object) => panels.at(-1) === panel;

/** Whether another panel covers this one or, by default, the app. */
export const useIsCovered = (panel: object = app) =>
  useSyncExternalStore(subscribe, () => panels.includes(panel) && !isOnTop(panel));
