/**
 * What an enumeration has got since this version of the app was built: phones keep one for years. No
 * value is this text; it keeps the compiler from taking the known members for all.
 */
export type UnknownMember = 'later';

/** False of a member that came later: nobody here knows what it asks for. */
export const isKnownMember = (members: Record<string, string>, value: string | null | undefined) =>
  !value || Object.values(members).includes(value);
