/** `fetch` with a timeout, which includes reading the body: phones would wait forever. */
export async function fetchWithTimeout<Result>(
  url: string,
  options: RequestInit,
  timeout: number,
  read: (response: Response) => Promise<Result>,
): Promise<Result> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    return await read(await fetch(url, { ...options, signal: controller.signal }));
  } finally {
    clearTimeout(timer);
  }
}
