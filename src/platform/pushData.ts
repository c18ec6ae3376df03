type Values = Record<string, unknown> | null | undefined;

/** Fields that the messaging service adds for itself. */
const isServiceField = (name: string) => /^(gcm|google)\./.test(name);

/** The texts in a notification's data. iPhones have them in the payload instead. */
export const readPushData = (payload: Values, data: Values): Record<string, string> =>
  Object.fromEntries(
    Object.entries({ ...payload, ...data }).filter(
      (entry): entry is [string, string] =>
        typeof entry[1] === 'string' && !isServiceField(entry[0]),
    ),
  );
