export type PutFile = (
  /** The file on this phone. */
  uri: string,
  url: string,
  headers: Record<string, string>,
  /** Aborts the upload. */
  signal: AbortSignal,
) => Promise<{ status: number }>;
