import type { KeyboardEvent } from 'react';

/** A browser presses buttons itself, and links only where they have an address. */
const pressKeys: Record<string, string | undefined> = { button: undefined, link: 'Enter' };

/** What the arrow keys move in, by the role of those inside. */
const groups: Record<string, string> = { radio: 'radiogroup', tab: 'tablist', menuitem: 'menu' };
const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * In a browser the space bar presses buttons alone, and the arrow keys move nothing: check boxes,
 * switches, options and tabs need these.
 */
export const controlKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { key, currentTarget, defaultPrevented } = event;
    const role = currentTarget.role ?? '';
    const next = defaultPrevented ? undefined : findNext(currentTarget, role, steps[key] ?? 0);
    const isPressed = key === (role in pressKeys ? pressKeys[role] : ' ');
    if (!next && !isPressed) return;
    event.preventDefault();
    next?.focus();
    if (isPressed) currentTarget.click();
    // An option is chosen by being reached; a tab is not, for it would open its page.
    if (next && role === 'radio') next.click();
  },
};

function findNext(control: HTMLElement, role: string, step: number) {
  const group = step && control.closest(`[role="${groups[role]}"]`);
  if (!group) return undefined;
  const isUsable = (one: HTMLElement) => one.ariaDisabled !== 'true';
  const all = [...group.querySelectorAll<HTMLElement>(`[role="${role}"]`)].filter(isUsable);
  return all[(all.indexOf(control) + step + all.length) % all.length];
}
