/** The caret's position after the change that is being reported. */
export function readCaret(text: string): number {
  const field = document.activeElement;
  return (field instanceof HTMLInputElement ? field.selectionEnd : null) ?? text.length;
}

/** Deferred: replacing the text moves the caret to its end. */
export function setCaret(position: number) {
  const field = document.activeElement;
  if (field instanceof HTMLInputElement) {
    queueMicrotask(() => field.setSelectionRange(position, position));
  }
}

/** Whether the change that is being reported is a forward delete. */
export function deletesForward() {
  const { event } = window;
  return event instanceof InputEvent && event.inputType === 'deleteContentForward';
}

/** On web, the caret is read from the element. */
export const caretProps = {};
