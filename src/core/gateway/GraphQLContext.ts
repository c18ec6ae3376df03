import type { ApolloClient } from '@apollo/client';
import { createContext, useContext } from 'react';

export type GraphQLInfo = {
  client?: ApolloClient;
  isAuthenticationError?: (error: unknown) => boolean;
  /** Empties the cache in memory; no query runs again because of it. */
  clearCache: () => Promise<void>;
  /** Removes what is stored of the cache, and stores nothing more of it. */
  purge: () => Promise<void>;
  /** Stores the cache again, from the next change on. */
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
