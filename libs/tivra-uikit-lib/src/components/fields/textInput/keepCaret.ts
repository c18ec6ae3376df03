/**
 * A browser puts the caret behind a text that was replaced. Whoever mends a digit in the middle of
 * a masked one goes on there: call this while the change is reported.
 */
export function keepCaret() {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement)) return;
  const behind = field.value.length - (field.selectionEnd ?? field.value.length);
  if (behind === 0) return;
  queueMicrotask(() => {
    const caret = Math.max(0, field.value.length - behind);
    field.setSelectionRange(caret, caret);
  });
}
