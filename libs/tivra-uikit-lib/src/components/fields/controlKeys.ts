import type { KeyDownEvent } from 'react-native';

/**
 * The key that presses a control, by role; the space bar for all others. Browsers press buttons
 * themselves, and links only if they have an `href`.
 */
const pressKeys: Record<string, string | undefined> = { button: undefined, link: 'Enter' };

/** The role of the group that the arrow keys move in, by the role of its items. */
const groups: Record<string, string> = { radio: 'radiogroup', tab: 'tablist', menuitem: 'menu' };
const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * Browsers only handle the keyboard for native controls. Adds the space bar to checkboxes,
 * switches, radios and tabs, and the arrow keys to groups.
 */
export const controlKeys = {
  onKeyDown(event: KeyDownEvent) {
    const { nativeEvent, currentTarget, defaultPrevented } = event;
    if (!(currentTarget instanceof HTMLElement)) return;
    const { key } = nativeEvent;
    const role = currentTarget.role ?? '';
    const next = defaultPrevented ? undefined : findNext(currentTarget, role, steps[key] ?? 0);
    const isPressed = key === (role in pressKeys ? pressKeys[role] : ' ');
    if (!next && !isPressed) return;
    event.preventDefault();
    next?.focus();
    if (isPressed) currentTarget.click();
    // Moving to a radio selects it. A tab only takes the focus: selecting it would open its page.
    if (next && role === 'radio') next.click();
  },
};

function findNext(control: HTMLElement, role: string, step: number) {
  const group = step && control.closest(`[role="${groups[role]}"]`);
  if (!group) return undefined;
  const isEnabled = (item: HTMLElement) => item.ariaDisabled !== 'true';
  const items = [...group.querySelectorAll<HTMLElement>(`[role="${role}"]`)].filter(isEnabled);
  return items[(items.indexOf(control) + step + items.length) % items.length];
}
