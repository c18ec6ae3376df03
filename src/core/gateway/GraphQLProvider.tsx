import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { TivraSpinner } from '@/assets';
import { ErrorType } from '@/graphql/schema';
import { View } from '@tivra-uikit';

import { isApiError } from './errors';
import { GraphQLContext, type GraphQLInfo } from './GraphQLContext';
import { initGraphQLClient, type Gateway } from './initGraphQLClient';

let initialising: Promise<GraphQLInfo> | undefined;
let initialised: GraphQLInfo | undefined;

/** Creates the client and restores the persisted cache. Called as early as possible. */
export function initGateway(): Promise<GraphQLInfo> {
  initialising ??= initGraphQLClient().then((gateway) => (initialised = createInfo(gateway)));
  return initialising;
}

/** `resetStore` refetches all active queries after its listeners, so this one never resolves. */
function clearCache(client: ApolloClient): Promise<void> {
  return new Promise((resolve) => {
    const stopListening = client.onResetStore(() => {
      stopListening();
      resolve();
      return new Promise(() => undefined);
    });
    void client.resetStore();
  });
}

const createInfo = ({ client, persistor }: Gateway): GraphQLInfo => ({
  client,
  isAuthenticationError: (error) => isApiError(error, ErrorType.Unauthenticated),
  clearCache: () => clearCache(client),
  purge: persistor.purge,
  resume: persistor.resume,
});

/** Clears the cache, in memory and on the phone. */
export async function clearGatewayData(): Promise<void> {
  const { client, purge } = await initGateway();
  await Promise.all([client?.cache.reset(), purge()]);
}

/** Renders its children once the gateway's client is ready. */
export function GraphQLProvider({ children }: PropsWithChildren) {
  const [info, setInfo] = useState(initialised);

  useEffect(() => {
    void initGateway().then(setInfo);
  }, []);

  if (!info?.client) {
    return (
      <View flex={1} alignItems="center" justifyContent="center" bg="neutralBackgroundBase">
        <TivraSpinner size="medium" />
      </View>
    );
  }
  return (
    <GraphQLContext value={info}>
      <ApolloProvider client={info.client}>{children}</ApolloProvider>
    </GraphQLContext>
  );
}
