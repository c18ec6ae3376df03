import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { screen } from '@testing-library/react-native';
import { parse } from 'graphql';

import { renderScreen } from '../testing';
import { LoadError } from './LoadError';

test.each([
  ['a proxy error', 502, 'tivra-load-error'],
  ['a captive portal', 200, 'tivra-load-offline'],
])('shows the matching page for %s', async (_, status, page) => {
  const fetch = async () => new Response('<h1>Hello</h1>', { status });
  const link = new HttpLink({ uri: 'https://gateway.example', fetch });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const error = await client.query({ query: parse('{ user }') }).catch((failure) => failure);
  await renderScreen(<LoadError error={error} onRetry={() => undefined} />);
  expect(screen.getByTestId(page)).toBeOnTheScreen();
});
