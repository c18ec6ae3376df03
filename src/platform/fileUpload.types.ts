export type PutFile = (
  /** The file on this phone. */
  uri: string,
  url: string,
  headers: Record<string, string>,
  /** Ends it. */
  signal: AbortSignal,
) => Promise<{ status: number }>;
