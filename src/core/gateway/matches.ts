/** Ignores case and spaces, which users and the gateway may write differently. */
export const normalise = (value: unknown) =>
  String(value ?? '')
    .replace(/\s/g, '')
    .toLowerCase();

/** For look-ups: whether the gateway has the values that were sent, ignoring case and spaces. */
export const matches = <Sent extends object>(
  current: { [Field in keyof Sent]?: unknown } | null | undefined,
  sent: Sent,
): boolean =>
  Boolean(current) &&
  Object.entries(sent).every(
    ([field, value]) => normalise((current as Record<string, unknown>)[field]) === normalise(value),
  );
