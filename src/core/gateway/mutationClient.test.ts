import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';

import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { CancelledError, runCancellable, startMutation, throwIfCancelled } from './mutationClient';

const start = () =>
  startMutation(new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() }));

test('can be cancelled while a document upload hangs', async () => {
  const { client, cancel } = start();
  const upload = runCancellable(client, new Promise(() => undefined));
  cancel();
  await expect(upload).rejects.toThrow(CancelledError);
  expect(() => throwIfCancelled(client)).toThrow(CancelledError);
});

test('cannot be cancelled once sent', async () => {
  const { client, cancel } = start();
  await runCancellable(client, Promise.resolve());
  cancel();
  expect(() => throwIfCancelled(client)).not.toThrow();
});

test('is cancelled by a sign-out, even before the next sign-in', async () => {
  const { client } = start();
  await OpenIdConnectTools.getInstance().removeStoredTokens();
  expect(() => throwIfCancelled(client)).toThrow(CancelledError);
});
