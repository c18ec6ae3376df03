import { useCallback, useRef, useState } from 'react';

type Listed<Message> = Message & { id: number };

/**
 * What is being told, oldest first; ids are never reused. It ends with the `audience` that it is meant
 * for, and what began for an earlier one tells nothing more.
 */
export function useMessages<Message extends object>(audience: unknown) {
  const [told, setTold] = useState<{ audience: unknown; messages: readonly Listed<Message>[] }>({
    audience,
    messages: [],
  });
  const nextId = useRef(0);
  if (told.audience !== audience) setTold({ audience, messages: [] });

  // Screens list both functions among the dependencies of their effects: they must not change.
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

  /** Without an id, takes away the newest. */
  const hide = useCallback((id?: number) => {
    setTold((last) => {
      const leaving = id ?? last.messages.at(-1)?.id;
      const messages = last.messages.filter((one) => one.id !== leaving);
      return messages.length === last.messages.length ? last : { ...last, messages };
    });
  }, []);

  return { messages: told.messages, show, hide };
}
