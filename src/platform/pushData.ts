type Values = Record<string, unknown> | null | undefined;

/** What the messaging service notes on a message for itself. */
const isServiceNote = (name: string) => /^(gcm|google)\./.test(name);

/** The texts that a message carries; an iPhone keeps them in its payload instead of its data. */
export const readPushData = (payload: Values, data: Values): Record<string, string> =>
  Object.fromEntries(
    Object.entries({ ...payload, ...data }).filter(
      (entry): entry is [string, string] =>
        typeof entry[1] === 'string' && !isServiceNote(entry[0]),
    ),
  );
