import type { ApolloClient } from '@apollo/client';

import { lookForNote, type Kind } from './create';
import { inTurn } from './inTurn';
import { openNotes } from './notes';

/**
 * Finds out what has become of whatever the user was not told of, and tells it: the app may have been
 * closed meanwhile. Whoever sends the same kind of thing now finds it out by that instead.
 */
export async function settleNotes(
  client: ApolloClient,
  kinds: readonly Kind[],
  tell: (kind: Kind, isDone: boolean) => void,
): Promise<void> {
  const notes = await openNotes();
  const settle = (name: string) =>
    inTurn(name, 'settle', async (isLast) => {
      const note = (await notes.read())[name];
      const kind = kinds.find((one) => one.name === note?.kind);
      if (!note || !kind) return;
      // As long as it cannot be read, it stays open until the next time.
      const found = await lookForNote(client, kind, notes, note).catch(() => undefined);
      if (!found || !isLast()) return;
      const isDone = found.length > 0;
      const isOver = isDone || note.isToldFailed;
      // A gateway that takes still longer is found out by the next press, or the next start.
      await notes.set(name, isOver ? undefined : { ...note, isToldFailed: true });
      if (isDone) void kind.refresh(client, note.about as never);
      if (isDone || !note.isToldFailed) tell(kind, isDone);
    });
  await Promise.all(Object.keys(await notes.read()).map(settle));
}
