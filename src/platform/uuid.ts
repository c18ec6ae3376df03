/** A new random UUID (version 4). */
export const createUuid = (): string => crypto.randomUUID();
