import { createServer, get } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createControl } from './control.ts';

const reset = jest.fn();
const server = createServer(createControl({ reset }));

beforeAll(() => new Promise<void>((done) => server.listen(0, '127.0.0.1', done)));
afterAll(() => server.close());

test.each([
  ['a program', 200, {}],
  ['its own pages', 200, { 'sec-fetch-site': 'same-origin' }],
  ["another site's page", 403, { 'sec-fetch-site': 'cross-site' }],
  ['a page using DNS rebinding', 403, { host: 'elsewhere.example' }],
])('a control request from %s gets status %d', async (_client, status, headers) => {
  reset.mockClear();
  const { port } = server.address() as AddressInfo;
  const statusCode = await new Promise((resolve) =>
    get({ port, host: '127.0.0.1', path: '/control/reset', headers }, (response) => {
      response.resume();
      resolve(response.statusCode);
    }),
  );
  expect(statusCode).toBe(status);
  expect(reset).toHaveBeenCalledTimes(status === 200 ? 1 : 0);
});
