/*
 * Shows the shared components under an Apollo client whose link answers each operation itself, so
 * GraphQL calls made below the provider never reach a server.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { of } from 'rxjs';

import { Documents } from '../shared/Documents';
import { Form } from '../shared/Form';
import { Headers } from '../shared/Headers';
import { Keypad } from '../shared/Keypad';
import { Notices } from '../shared/Notices';
import { Pages } from '../shared/Pages';

/** Returns an upload URL of the sandbox for each document. */
const gateway = new ApolloLink(({ variables }) => {
  // A first metadata value of "a.pdf" gives "gallery-a.pdf"; without metadata the key ends in
  // "undefined".
  const s3Key = `gallery-${variables.metadata?.[0]?.value}`;
  return of({
    data: { createPresignedUrl: { s3Key, url: `${location.origin}/storage/${s3Key}` } },
  });
});
/**
 * Created once per module load, so the cache outlives a remount of the page.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: gateway });

export function SharedPage() {
  return (
    <ApolloProvider client={client}>
      <Headers />
      <Notices />
      <Keypad />
      <Documents />
      <Form />
      <Pages />
    </ApolloProvider>
  );
}
