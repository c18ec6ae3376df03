/**
 * Stands for the enum members that the gateway has added since this version of the app was built:
 * phones keep a version for years. No real value is 'later', but with it in the type, the compiler
 * doesn't accept code that relies on the known members being all.
 */
export type UnknownMember = 'later';

/** False for a member that is newer than this version of the app. */
export const isKnownMember = (members: Record<string, string>, value: string | null | undefined) =>
  !value || Object.values(members).includes(value);
