import { useCallback, useRef, useState } from 'react';

type Listed<Message> = Message & { id: number };

/**
 * The current messages, oldest first, with unique ids. When the `audience` changes, they are
 * removed, and late calls for the previous one are ignored: nobody sees messages for another user.
 */
export function useMessages<Message extends object>(audience: unknown) {
  const [told, setTold] = useState<{ audience: unknown; messages: readonly Listed<Message>[] }>({
    audience,
    messages: [],
  });
  const nextId = useRef(0);
  if (told.audience !== audience) setTold({ audience, messages: [] });

  // Stable, as screens use both functions as dependencies of their effects.
  const show = useCallback(
    (message: Message) => {
      const id = nextId.current++;
      setTold((last) =>
        last.audience === audience
          ? { audience, messages: [...last.messages, { ...message, id }] }
          : last,
      );
      return id;
    },
    [audience],
  );

  /** Without an id, removes the newest message. */
  const hide = useCallback((id?: number) => {
    setTold((last) => {
      const leaving = id ?? last.messages.at(-1)?.id;
      const messages = last.messages.filter((one) => one.id !== leaving);
      return messages.length === last.messages.length ? last : { ...last, messages };
    });
  }, []);

  return { messages: told.messages, show, hide };
}
