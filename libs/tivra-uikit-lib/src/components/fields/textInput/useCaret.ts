import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { readCaret, setCaret } from './caret';
import { getCaretPosition, type Edit } from './getCaretPosition';

/**
 * Restores the caret after an edit in the middle of a masked text, which would otherwise move it.
 * Call the returned function in the change handler.
 */
export function useCaret(shown: string) {
  const [edit, setEdit] = useState<Edit>();
  const restore = useEffectEvent((lastEdit: Edit) => setCaret(getCaretPosition(shown, lastEdit)));
  useLayoutEffect(() => {
    if (edit) restore(edit);
  }, [edit]);

  return (text: string, key: Edit['key']) => {
    const caret = readCaret(text);
    setEdit(caret < text.length ? { text, caret, key } : undefined);
  };
}
