import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';

import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { CancelledError, runCancellable, startMutation, throwIfCancelled } from './mutationClient';

const open = () =>
  startMutation(new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() }));

test('can be cancelled while a document upload hangs', async () => {
  const { client, cancel } = open();
  const storing = runCancellable(client, new Promise(() => undefined));
  cancel();
  await expect(storing).rejects.toThrow(CancelledError);
  expect(() => throwIfCancelled(client)).toThrow(CancelledError);
});

test('cannot be cancelled once sent', async () => {
  const { client, cancel } = open();
  await runCancellable(client, Promise.resolve());
  cancel();
  expect(() => throwIfCancelled(client)).not.toThrow();
});

test('is cancelled by a sign-out, even before anybody signs in again', async () => {
  const { client } = open();
  await OpenIdConnectTools.getInstance().removeStoredTokens();
  expect(() => throwIfCancelled(client)).toThrow(CancelledError);
});
