import type { Handler } from '../http.ts';
import { isFromThisComputer, readJson, sendJson } from '../http.ts';

type Command = (body: Record<string, unknown>, query: URLSearchParams) => unknown;

/** Accepted `Sec-Fetch-Site` values: absent outside browsers, `none` for a typed address. */
const allowedSites = new Set([undefined, 'none', 'same-origin']);

/** The `/control` endpoint, with which tests and developers control and inspect the sandbox. */
export function createControl(commands: Record<string, Command>): Handler {
  return async (request, response) => {
    const site = request.headers['sec-fetch-site'] as string | undefined;
    if (!isFromThisComputer(request) || !allowedSites.has(site)) {
      return sendJson(response, { error: 'Only this computer may control the sandbox.' }, 403);
    }
    const url = new URL(request.url ?? '/', 'http://sandbox');
    const command = commands[url.pathname.replace('/control/', '')];
    if (!command) {
      return sendJson(
        response,
        { error: 'Unknown command.', commands: Object.keys(commands) },
        404,
      );
    }
    try {
      const body = request.method === 'GET' ? {} : await readJson(request);
      sendJson(response, (await command(body, url.searchParams)) ?? { ok: true });
    } catch (error) {
      sendJson(response, { error: String(error) }, 400);
    }
  };
}
