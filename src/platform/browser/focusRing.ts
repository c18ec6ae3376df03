/**
 * Draws the focus ring in the app's violet. The browser's `auto` style stays: half of it is inside
 * the element, so that `overflow: hidden` around it can't cut it off.
 */
export function paintFocusRing(): void {
  const style = document.createElement('style');
  // `:where` has no specificity, so that any component can override this.
  style.textContent = ':where(:focus-visible){outline:auto 2px #543CDD}';
  document.head.append(style);
}
