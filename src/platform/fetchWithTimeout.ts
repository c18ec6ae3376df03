/** `fetch` with a timeout, which includes reading the body: phones would wait forever. */
export async function fetchWithTimeout<Answer>(
  url: string,
  options: RequestInit,
  timeLimit: number,
  read: (response: Response) => Promise<Answer>,
): Promise<Answer> {
  const attempt = new AbortController();
  const timer = setTimeout(() => attempt.abort(), timeLimit);
  try {
    return await read(await fetch(url, { ...options, signal: attempt.signal }));
  } finally {
    clearTimeout(timer);
  }
}
