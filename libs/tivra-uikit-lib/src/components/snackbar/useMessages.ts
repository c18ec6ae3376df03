import { useCallback, useRef, useState } from 'react';

type WithId<Message> = Message & { id: number };

/**
 * The current messages, oldest first, with unique ids. When `resetKey` changes, they are removed,
 * and late calls of the previous `show` are ignored, so that no user sees another's messages.
 */
export function useMessages<Message extends object>(resetKey: unknown) {
  const [state, setState] = useState<{ resetKey: unknown; messages: readonly WithId<Message>[] }>({
    resetKey,
    messages: [],
  });
  const nextId = useRef(0);
  if (state.resetKey !== resetKey) setState({ resetKey, messages: [] });

  // Stable, as screens use both functions as dependencies of their effects.
  const show = useCallback(
    (message: Message) => {
      const id = nextId.current++;
      setState((current) =>
        current.resetKey === resetKey
          ? { resetKey, messages: [...current.messages, { ...message, id }] }
          : current,
      );
      return id;
    },
    [resetKey],
  );

  /** Without an id, removes the newest message. */
  const hide = useCallback((id?: number) => {
    setState((current) => {
      const removedId = id ?? current.messages.at(-1)?.id;
      const messages = current.messages.filter((message) => message.id !== removedId);
      return messages.length === current.messages.length ? current : { ...current, messages };
    });
  }, []);

  return { messages: state.messages, show, hide };
}
