import type { IncomingMessage, ServerResponse } from 'node:http';

export type Handler = (request: IncomingMessage, response: ServerResponse) => void | Promise<void>;

/**
 * Whether the request was made on this computer, rather than by a phone on the same network.
 * Checking `Host` prevents DNS rebinding.
 */
export const isFromThisComputer = ({ socket, headers }: IncomingMessage) =>
  /^(::1|(::ffff:)?127\.[\d.]+)$/.test(socket.remoteAddress ?? '') &&
  /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(headers.host ?? '');

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

export async function readJson(request: IncomingMessage): Promise<Record<string, unknown>> {
  const text = (await readBody(request)).toString('utf8');
  const value: unknown = text ? JSON.parse(text) : {};
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new TypeError('The body must be a JSON object.');
  }
  return value as Record<string, unknown>;
}

export function sendJson(response: ServerResponse, value: unknown, status = 200): void {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(value));
}

export function sendHtml(response: ServerResponse, html: string, status = 200): void {
  response.writeHead(status, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(html);
}

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** Server-sent events; each listener keeps its query, by which `send` can filter. */
export class EventStream {
  private readonly listeners = new Map<ServerResponse, URLSearchParams>();

  add(request: IncomingMessage, response: ServerResponse): void {
    const { searchParams } = new URL(request.url ?? '/', 'http://sandbox');
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    response.write(': open\n\n');
    this.listeners.set(response, searchParams);
    response.on('close', () => this.listeners.delete(response));
  }

  send(data: unknown, isWanted: (query: URLSearchParams) => boolean = () => true): number {
    const targets = [...this.listeners].filter(([, query]) => isWanted(query));
    for (const [response] of targets) response.write(`data: ${JSON.stringify(data)}\n\n`);
    return targets.length;
  }

  close(): void {
    for (const response of this.listeners.keys()) response.end();
  }
}
