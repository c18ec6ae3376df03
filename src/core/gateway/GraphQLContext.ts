import type { ApolloClient } from '@apollo/client';
import { createContext, useContext } from 'react';

export type GraphQLInfo = {
  client?: ApolloClient;
  isAuthenticationError?: (error: unknown) => boolean;
  /** Clears the cache in memory, without refetching the active queries. */
  clearCache: () => Promise<void>;
  /** Deletes the persisted cache, and stops persisting it. */
  purge: () => Promise<void>;
  /** Persists the cache again. */
  resume: () => void;
};

const never = () => new Promise<void>(() => undefined);

export const GraphQLContext = createContext<GraphQLInfo>({
  clearCache: never,
  purge: never,
  resume: () => undefined,
});

export function useGraphqlInfo(): GraphQLInfo {
  const info = useContext(GraphQLContext);
  if (!info) {
    throw new Error(
      "Can't find GraphQLContext's value. Did you put GraphQLProvider at the root of your app?",
    );
  }
  return info;
}
