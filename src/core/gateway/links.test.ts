import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { parse } from 'graphql';

import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { setLinks } from './links';
import { createTransport } from './transport';
import { UploadFile } from './UploadFile';

let mockToken: string | null = null;
jest.mock('../session/OpenIdConnectTools', () => {
  const tools = {
    refreshAccessTokenIfNeeded: jest.fn(),
    refreshAccessToken: async () => void (mockToken = 'new'),
    getAccessToken: async () => mockToken,
  };
  return { OpenIdConnectTools: { getInstance: () => tools } };
});
afterEach(() => void (mockToken = null));

const SEND_BILLS = parse(`
  mutation sendBills($bills: [File!]!) {
    sendBills(bills: $bills)
  }
`);

test('sends files as multipart form data with the usual headers', async () => {
  const calls: [string, RequestInit?][] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    calls.push([String(url), options]);
    if (url === 'blob:bill') return new Response('%PDF');
    const body = JSON.stringify({ data: { sendBills: true } });
    return new Response(body, { headers: { 'content-type': 'application/json' } });
  });
  const link = ApolloLink.from([setLinks(), createTransport()]);
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link,
    clientAwareness: { name: 'App iOS', version: '1.2.0' },
  });
  const bill = new UploadFile({ uri: 'blob:bill', name: 'bill.pdf', type: 'application/pdf' });
  await client.mutate({
    mutation: SEND_BILLS,
    variables: { bills: [bill] },
    context: { headers: { 'x-referer': 'vizozedu://Bills' } },
  });

  const options = calls.at(-1)?.[1];
  expect(options?.headers).toMatchObject({
    authorization: '',
    'apollo-require-preflight': 'true',
    'x-referer': 'vizozedu://Bills',
    'apollographql-client-name': 'App iOS',
    'apollographql-client-version': '1.2.0',
  });
  const form = options?.body;
  if (!(form instanceof FormData)) throw new Error('The files were not sent as a form');
  expect(form.get('map')).toBe('{"1":["variables.bills.0"]}');
  const file = form.get('1');
  if (!(file instanceof File)) throw new Error('The form has no file');
  expect([file.name, file.type, await file.text()]).toEqual([
    'bill.pdf',
    'application/pdf',
    '%PDF',
  ]);
});

test('removes null list items from responses', async () => {
  const children = [{ name: 'Zoé', files: [null] }, null];
  const body = JSON.stringify({ data: { user: { children, partner: null } } });
  const headers = { 'content-type': 'application/json' };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { headers }));
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([setLinks(), createTransport()]),
  });
  const query = parse('{ user { children { name files { id } } partner { name } } }');
  expect((await client.query({ query })).data).toEqual({
    user: { children: [{ name: 'Zoé', files: [] }], partner: null },
  });
});

test('refreshes the token after a 401 from a proxy', async () => {
  mockToken = 'old';
  const headers = { 'content-type': 'application/json' };
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (_url, options) =>
      new Headers(options?.headers).get('authorization') === 'Bearer new'
        ? new Response('{"data":{"name":"Zoé"}}', { headers })
        : new Response('<h1>401 Authorization Required</h1>', { status: 401 }),
    );
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([setLinks(), createTransport()]),
  });
  expect((await client.query({ query: parse('{ name }') })).data).toEqual({ name: 'Zoé' });
});

test.each([
  ['a new token', 2],
  [null, 1],
])('retries a refused request only with a new token: %s', async (token, times) => {
  jest
    .spyOn(OpenIdConnectTools.getInstance(), 'refreshAccessToken')
    .mockImplementation(async () => {
      mockToken = token;
      return 'SUCCESS';
    });
  const refusal = { message: 'Signed out', extensions: { code: 'UNAUTHENTICATED' } };
  const body = JSON.stringify({ data: null, errors: [refusal] });
  const headers = { 'content-type': 'application/json' };
  const calls = jest.spyOn(globalThis, 'fetch').mockClear();
  calls.mockImplementation(async () => new Response(body, { headers }));
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([setLinks(), createTransport()]),
  });
  await expect(client.query({ query: parse('{ user }') })).rejects.toThrow('Signed out');
  expect(calls).toHaveBeenCalledTimes(times);
});
