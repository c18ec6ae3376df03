import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';

import { Documents } from '../shared/Documents';
import { Headers } from '../shared/Headers';
import { Keypad } from '../shared/Keypad';
import { Notices } from '../shared/Notices';
import { Pages } from '../shared/Pages';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

export default function Page() {
  return (
    <ApolloProvider client={client}>
      <Headers />
      <Notices />
      <Keypad />
      <Documents />
      <Pages />
    </ApolloProvider>
  );
}
