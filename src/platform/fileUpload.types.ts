export type PutFile = (
  /** The file on this phone. */
  uri: string,
  url: string,
  headers: Record<string, string>,
) => Promise<{ status: number }>;
