import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { screen } from '@testing-library/react-native';
import { parse } from 'graphql';

import { renderScreen } from '../testing';
import { LoadError } from './LoadError';

test.each([
  ['a proxy that does not reach it', 502, 'tivra-load-error'],
  ['a hotel that asks who is there', 200, 'tivra-load-offline'],
])('what answers in place of the gateway is %s', async (_, status, page) => {
  const fetch = async () => new Response('<h1>Hello</h1>', { status });
  const link = new HttpLink({ uri: 'https://gateway.example', fetch });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const error = await client.query({ query: parse('{ user }') }).catch((failure) => failure);
  await renderScreen(<LoadError error={error} onRetry={() => undefined} />);
  expect(screen.getByTestId(page)).toBeOnTheScreen();
});
