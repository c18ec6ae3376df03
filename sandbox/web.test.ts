import { createServer, get, type IncomingMessage, type RequestOptions } from 'node:http';
import type { AddressInfo } from 'node:net';

import { forwardTo } from './web.ts';

const bundler = createServer((_request, response) => response.end('the source'));
bundler.on('upgrade', (_request, socket) => socket.end('HTTP/1.1 101 Welcome\r\n\r\n'));
const sandbox = createServer();

const listen = (server: typeof sandbox) =>
  new Promise<number>((done) =>
    server.listen(0, 'localhost', () => done((server.address() as AddressInfo).port)),
  );

beforeAll(async () => {
  const { handle, upgrade } = forwardTo(await listen(bundler));
  sandbox.on('request', handle).on('upgrade', upgrade);
  await listen(sandbox);
});
afterAll(() => {
  sandbox.close();
  bundler.close();
});

const getStatus = (headers: RequestOptions['headers']) =>
  new Promise((resolve) => {
    const { port } = sandbox.address() as AddressInfo;
    const resolveStatus = (response: IncomingMessage) => resolve(response.resume().statusCode);
    const request = get({ port, host: 'localhost', headers, agent: false }, resolveStatus);
    request.on('upgrade', resolveStatus).on('error', () => resolve('hung up'));
  });

const socket = { connection: 'upgrade', upgrade: 'websocket' };

test.each([
  ['localhost', 200, {}],
  ['a WebSocket on localhost', 101, socket],
  ['another host', 403, { host: '192.168.1.20:4400' }],
  ['a WebSocket on another host', 'hung up', { ...socket, host: '192.168.1.20:4400' }],
])('bundler access from %s: %s', async (_client, expected, headers) => {
  expect(await getStatus(headers)).toBe(expected);
});
