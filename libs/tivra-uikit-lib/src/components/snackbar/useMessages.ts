import { useCallback, useRef, useState } from 'react';

type Listed<Message> = Message & { id: number };

/**
 * The current messages, oldest first, with unique ids. When `resetKey` changes, they are
 * removed, and late calls of the previous `show` are ignored: nobody sees another user's messages.
 */
export function useMessages<Message extends object>(resetKey: unknown) {
  const [state, setState] = useState<{ resetKey: unknown; messages: readonly Listed<Message>[] }>({
    resetKey,
    messages: [],
  });
  const nextId = useRef(0);
  if (state.resetKey !== resetKey) setState({ resetKey, messages: [] });

  // Stable, as screens use both functions as dependencies of their effects.
  const show = useCallback(
    (message: Message) => {
      const id = nextId.current++;
      setState((last) =>
        last.resetKey === resetKey
          ? { resetKey, messages: [...last.messages, { ...message, id }] }
          : last,
      );
      return id;
    },
    [resetKey],
  );

  /** Without an id, removes the newest message. */
  const hide = useCallback((id?: number) => {
    setState((last) => {
      const leaving = id ?? last.messages.at(-1)?.id;
      const messages = last.messages.filter((one) => one.id !== leaving);
      return messages.length === last.messages.length ? last : { ...last, messages };
    });
  }, []);

  return { messages: state.messages, show, hide };
}
