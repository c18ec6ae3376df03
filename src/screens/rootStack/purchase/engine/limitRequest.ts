const LONGEST_REQUEST = 60_000;

/** Ends a request that hangs: arriving once its purchase has been given up, it would still pay. */
export function limitRequest() {
  const limit = new AbortController();
  setTimeout(() => limit.abort(), LONGEST_REQUEST);
  return { fetchOptions: { signal: limit.signal } };
}
