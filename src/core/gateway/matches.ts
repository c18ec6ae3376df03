/** Ignores case and spaces, which people and the gateway may write differently. */
export const normalise = (value: unknown) =>
  String(value ?? '')
    .replace(/\s/g, '')
    .toLowerCase();

/** For look-ups: whether the gateway has the values that were sent, ignoring case and spaces. */
export const matches = <Wanted extends object>(
  found: { [Field in keyof Wanted]?: unknown } | null | undefined,
  wanted: Wanted,
): boolean =>
  Boolean(found) &&
  Object.entries(wanted).every(
    ([field, value]) => normalise((found as Record<string, unknown>)[field]) === normalise(value),
  );
