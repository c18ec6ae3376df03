import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { TivraSpinner } from '@/assets';
import { ErrorType } from '@/graphql/schema';
import { View } from '@tivra-uikit';

import { isApiError } from './errors';
import { GraphQLContext, type GraphQLInfo } from './GraphQLContext';
import { initGraphQLClient, type Gateway } from './initGraphQLClient';

let opening: Promise<GraphQLInfo> | undefined;
let opened: GraphQLInfo | undefined;

/** Reads what is stored of the gateway's answers; start-up calls it as early as it can. */
export function openGateway(): Promise<GraphQLInfo> {
  opening ??= initGraphQLClient().then((gateway) => (opened = createInfo(gateway)));
  return opening;
}

/** The client would run every query again after a reset, unless one of its listeners never ends. */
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

/** Drops all that the gateway has ever answered, from memory and from the store. */
export async function forgetAnswers(): Promise<void> {
  const { client, purge } = await openGateway();
  await Promise.all([client?.cache.reset(), purge()]);
}

/** Holds the app back until the gateway's client exists. */
export function GraphQLProvider({ children }: PropsWithChildren) {
  const [info, setInfo] = useState(opened);

  useEffect(() => {
    void openGateway().then(setInfo);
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
