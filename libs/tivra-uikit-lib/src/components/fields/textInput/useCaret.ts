import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { placeCaret, type Edit } from './placeCaret';
import { readCaret, setCaret } from './caret';

/**
 * Restores the caret after an edit in the middle of a masked text, which would otherwise move it.
 * Call the returned function in the change handler.
 */
export function useCaret(shown: string) {
  const [edit, setEdit] = useState<Edit>();
  const goOn = useEffectEvent((last: Edit) => setCaret(placeCaret(shown, last)));
  useLayoutEffect(() => {
    if (edit) goOn(edit);
  }, [edit]);

  return (text: string, key: Edit['key']) => {
    const caret = readCaret(text);
    setEdit(caret < text.length ? { text, caret, key } : undefined);
  };
}
