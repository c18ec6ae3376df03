import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { findFirstRow, moveInList } from './moveInList';
import { isOnTop, openPanel } from './openPanels';

/** For each panel, the element that had the focus when it opened. */
const openers = new WeakMap<Element, Element | null>();

/**
 * While mounted, Escape calls the topmost panel's `onRequestClose`, and the focus is trapped inside
 * the panel. Afterwards, the focus returns to where it was.
 */
export function useModalKeys(
  panel: RefObject<ViewInstance | null>,
  onRequestClose: () => void,
  /** Called when another page opens beneath the panel. */
  onForceClose = onRequestClose,
) {
  const requestClose = useEffectEvent(onRequestClose);
  const forceClose = useEffectEvent(onForceClose);

  useEffect(() => {
    const element: unknown = panel.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const previousFocus = document.activeElement;
    openers.set(element, previousFocus);
    const closePanel = openPanel(panel, () => forceClose());
    labelPanel(element);
    focusPanel(element);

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
      if (isOnTop(panel) && document.activeElement === document.body) focusPanel(element);
    });
    changes.observe(element, { childList: true, subtree: true });

    return () => {
      changes.disconnect();
      document.removeEventListener('keydown', onKeyDown, { capture: true });
      closePanel();
      returnFocus(previousFocus);
    };
  }, [panel]);
}

/** Labels a panel without an `aria-label` by its heading or first line. */
function labelPanel(panel: HTMLElement) {
  const title = panel.querySelector('[role="heading"], h1, h2, h3') ?? panel;
  const label = (title instanceof HTMLElement ? title.innerText : '').trim().split('\n')[0];
  if (label && !panel.ariaLabel) panel.ariaLabel = label;
}

function focusPanel(panel: HTMLElement) {
  panel.tabIndex = -1;
  panel.style.outline = 'none';
  // A menu has nothing to announce but its rows.
  const target = panel.role === 'dialog' ? panel : (findFirstRow(panel) ?? panel);
  const focusTarget = () => target.focus({ preventScroll: true });
  focusTarget();
  // While it fades in, an element is hidden at first and can't take the focus.
  if (document.activeElement !== target) setTimeout(focusTarget, 100);
}

/** Waits until the content behind the panel is no longer inert. */
function returnFocus(previousFocus: Element | null) {
  queueMicrotask(() => {
    const isLost = document.activeElement === document.body;
    const target = findFocusTarget(previousFocus);
    if (isLost && target instanceof HTMLElement) target.focus({ preventScroll: true });
  });
}

/** If the element has unmounted with the panel around it, returns the one that opened that panel. */
function findFocusTarget(element: Element | null): Element | null {
  if (!element || element.isConnected) return element;
  let panel: Element | null = element;
  while (panel && !openers.has(panel)) panel = panel.parentElement;
  return panel && findFocusTarget(openers.get(panel) ?? null);
}

function keepFocusInside(panel: HTMLElement, event: KeyboardEvent) {
  const focusableElements = panel.querySelectorAll<HTMLElement>(
    'a[href], button, input, textarea, select, [tabindex="0"]',
  );
  const first = focusableElements[0];
  const last = focusableElements[focusableElements.length - 1];
  const { activeElement } = document;
  const isInside = panel.contains(activeElement) && activeElement !== panel;
  const next = event.shiftKey
    ? (!isInside || activeElement === first) && last
    : (!isInside || activeElement === last) && first;
  if (!next && first) return;
  event.preventDefault();
  if (next) next.focus();
}
