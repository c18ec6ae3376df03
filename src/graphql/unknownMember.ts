/**
 * Stands for the enum members that the gateway has added since this version of the app was built:
 * phones keep a version for years. No real value is 'later'; it only keeps the compiler from
 * treating the known members as the complete list.
 */
export type UnknownMember = 'later';

/** False for a member that is newer than this version of the app. */
export const isKnownMember = (members: Record<string, string>, value: string | null | undefined) =>
  !value || Object.values(members).includes(value);
