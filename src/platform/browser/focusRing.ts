/**
 * Shows in the app's violet where the keyboard is. The browser's own way of drawing it stays: half
 * inside its part, so that a box around it cannot cut it off.
 */
export function paintFocusRing(): void {
  const style = document.createElement('style');
  // Without weight of its own, any part may draw its focus differently.
  style.textContent = ':where(:focus-visible){outline:auto 2px #543CDD}';
  document.head.append(style);
}
