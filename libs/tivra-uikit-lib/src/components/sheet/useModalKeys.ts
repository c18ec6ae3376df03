import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { findFirstRow, moveInList } from './moveInList';
import { isOnTop, openPanel } from './openPanels';

/** The focused element at the time a panel opened. */
const origins = new WeakMap<Element, Element | null>();

/**
 * While mounted, Escape calls the topmost panel's `onRequestClose`, and the focus is trapped inside
 * the panel. Afterwards, the focus returns to where it was.
 */
export function useModalKeys(
  panel: RefObject<ViewInstance | null>,
  onRequestClose: () => void,
  /** Called when another page opens beneath it. */
  onLeave = onRequestClose,
) {
  const requestClose = useEffectEvent(onRequestClose);
  const leave = useEffectEvent(onLeave);

  useEffect(() => {
    const element: unknown = panel.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const before = document.activeElement;
    origins.set(element, before);
    const closePanel = openPanel(panel, () => leave());
    nameAfterTitle(element);
    takeFocus(element);

    function onKeyDown(event: KeyboardEvent) {
      if (!isOnTop(panel) || !(element instanceof HTMLElement)) return;
      if (event.key === 'Escape') requestClose();
      else if (event.key === 'Tab') keepFocusInside(element, event);
      else moveInList(element, event);
    }
    // Capture the event, as text fields stop its propagation.
    document.addEventListener('keydown', onKeyDown, { capture: true });

    // The focused element may unmount, e.g. when the panel shows its next step.
    const changes = new MutationObserver(() => {
      if (isOnTop(panel) && document.activeElement === document.body) takeFocus(element);
    });
    changes.observe(element, { childList: true, subtree: true });

    return () => {
      changes.disconnect();
      document.removeEventListener('keydown', onKeyDown, { capture: true });
      closePanel();
      returnFocus(before);
    };
  }, [panel]);
}

/** Labels a panel without an `aria-label` by its heading or first line. */
function nameAfterTitle(panel: HTMLElement) {
  const title = panel.querySelector('[role="heading"], h1, h2, h3') ?? panel;
  const words = (title instanceof HTMLElement ? title.innerText : '').trim().split('\n')[0];
  if (words && !panel.ariaLabel) panel.ariaLabel = words;
}

function takeFocus(panel: HTMLElement) {
  panel.tabIndex = -1;
  panel.style.outline = 'none';
  // A menu has nothing to announce but its rows.
  const place = panel.role === 'dialog' ? panel : (findFirstRow(panel) ?? panel);
  place.focus({ preventScroll: true });
  // While it fades in, an element is hidden at first and can't take the focus.
  if (document.activeElement !== place) setTimeout(() => place.focus({ preventScroll: true }), 100);
}

/** Waits until the content behind the panel is no longer inert. */
function returnFocus(before: Element | null) {
  queueMicrotask(() => {
    const isLost = document.activeElement === document.body;
    const place = findPlace(before);
    if (isLost && place instanceof HTMLElement) place.focus({ preventScroll: true });
  });
}

/** If the element was in a panel that is gone as well, returns the one that opened that panel. */
function findPlace(before: Element | null): Element | null {
  if (!before || before.isConnected) return before;
  let panel: Element | null = before;
  while (panel && !origins.has(panel)) panel = panel.parentElement;
  return panel && findPlace(origins.get(panel) ?? null);
}

function keepFocusInside(panel: HTMLElement, event: KeyboardEvent) {
  const stops = panel.querySelectorAll<HTMLElement>(
    'a[href], button, input, textarea, select, [tabindex="0"]',
  );
  const first = stops[0];
  const last = stops[stops.length - 1];
  const { activeElement } = document;
  const isInside = panel.contains(activeElement) && activeElement !== panel;
  const next = event.shiftKey
    ? (!isInside || activeElement === first) && last
    : (!isInside || activeElement === last) && first;
  if (!next && first) return;
  event.preventDefault();
  if (next) next.focus();
}
