import type { IncomingMessage } from 'node:http';

import type { Handler } from '../http.ts';
import { readJson, sendJson } from '../http.ts';

type Command = (body: Record<string, unknown>, query: URLSearchParams) => unknown;

/** Browsers say which site's page a call comes from; programs and typed addresses have none. */
const ownSites = new Set([undefined, 'none', 'same-origin']);

/** Also when phones may use the sandbox, and whatever name a page has found for this computer. */
const isFromThisComputer = ({ socket, headers }: IncomingMessage) =>
  /^(::1|(::ffff:)?127\.[\d.]+)$/.test(socket.remoteAddress ?? '') &&
  /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(headers.host ?? '') &&
  ownSites.has(headers['sec-fetch-site'] as string | undefined);

/** The address by which tests, and curious people, steer the sandbox and read what arrived. */
export function createControl(commands: Record<string, Command>): Handler {
  return async (request, response) => {
    if (!isFromThisComputer(request)) {
      return sendJson(response, { error: 'Only this computer may steer the sandbox.' }, 403);
    }
    const url = new URL(request.url ?? '/', 'http://sandbox');
    const command = commands[url.pathname.replace('/control/', '')];
    if (!command) {
      return sendJson(response, { error: 'Unknown.', known: Object.keys(commands) }, 404);
    }
    try {
      const body = request.method === 'GET' ? {} : await readJson(request);
      sendJson(response, (await command(body, url.searchParams)) ?? { ok: true });
    } catch (error) {
      sendJson(response, { error: String(error) }, 400);
    }
  };
}
