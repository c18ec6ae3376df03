import { createServer, get } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createControl } from './control.ts';

const reset = jest.fn();
const server = createServer(createControl({ reset }));

beforeAll(() => new Promise<void>((done) => server.listen(0, '127.0.0.1', done)));
afterAll(() => server.close());

test.each([
  ['a program', {}, 200],
  ['its own pages', { 'sec-fetch-site': 'same-origin' }, 200],
  ["another site's page", { 'sec-fetch-site': 'cross-site' }, 403],
  ['a page using DNS rebinding', { host: 'elsewhere.example' }, 403],
])('a control request from %s', async (_who, headers, status) => {
  reset.mockClear();
  const { port } = server.address() as AddressInfo;
  const answer = await new Promise((resolve) =>
    get({ port, host: '127.0.0.1', path: '/control/reset', headers }, (response) => {
      response.resume();
      resolve(response.statusCode);
    }),
  );
  expect(answer).toBe(status);
  expect(reset).toHaveBeenCalledTimes(status === 200 ? 1 : 0);
});
