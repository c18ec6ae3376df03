/**
 * A browser puts the caret behind a text that was replaced. Whoever mends a digit in the middle of
 * a masked one goes on there: call this while the change is reported.
 */
export function keepCaret() {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement)) return;
  const end = field.selectionEnd ?? field.value.length;
  const before = countSigns(field.value.slice(0, end));
  const behind = countSigns(field.value.slice(end));
  if (behind === 0) return;

  const key = reportedKey();
  const isForward = key === 'deleteContentForward';
  const isBackspace = key === 'deleteContentBackward';
  queueMicrotask(() => {
    const { value } = field;
    // Beside a separator there are several such places; a backspace goes on before it, all else behind it.
    const places = Array.from(value + ' ', (_, place) => place).filter((place) =>
      isForward
        ? countSigns(value.slice(0, place)) === before
        : countSigns(value.slice(place)) === behind,
    );
    const caret = (isBackspace ? places[0] : places.at(-1)) ?? value.length;
    field.setSelectionRange(caret, caret);
  });
}

/** Whether the key that is being reported took what follows the caret. */
export const deletesForward = () => reportedKey() === 'deleteContentForward';

function reportedKey() {
  const { event } = window;
  return event instanceof InputEvent ? event.inputType : '';
}

/** The mask may write its separators anew: they do not count. */
const countSigns = (text: string) => text.replace(/\W/g, '').length;
