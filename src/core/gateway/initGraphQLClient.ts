import { ApolloClient, ApolloLink, type WatchQueryFetchPolicy } from '@apollo/client';
import { from, switchMap } from 'rxjs';

import { afterFrame } from '@/platform/afterFrame';
import { cacheStore } from '@/platform/cacheStore';
import { foreground } from '@/platform/foreground';
import { system } from '@/platform/system';

import { createPersistor, type Persistor } from './createPersistor';
import { initGraphQLCache } from './initGraphQLCache';
import { setLinks } from './links';
import { createTransport } from './transport';

export type Gateway = { client: ApolloClient; persistor: Persistor };

let gatewayLink: Promise<ApolloLink> | undefined;

/** Creates the links after the first frame: cached data shows before anything else is done. */
const getGatewayLink = () =>
  (gatewayLink ??= new Promise((resolve) => {
    afterFrame(() => resolve(ApolloLink.from([setLinks(), createTransport()])));
  }));

const link = new ApolloLink((operation, forward) =>
  from(getGatewayLink()).pipe(switchMap((links) => links.request(operation, forward))),
);

/** After its first response, a query reads the cache and only fetches what is missing there. */
const nextFetchPolicy = (current: WatchQueryFetchPolicy): WatchQueryFetchPolicy =>
  current === 'network-only' || current === 'cache-and-network' ? 'cache-first' : current;

/** Creates the gateway's client, with the cache of an earlier run. */
export async function initGraphQLClient(): Promise<Gateway> {
  const cache = initGraphQLCache();
  const persistor = createPersistor(cache, cacheStore);
  await persistor.restore();
  // In the background, the system may kill the app at any time.
  foreground.subscribe((state) => {
    if (state !== 'active') void persistor.flush();
  });

  const client = new ApolloClient({
    cache,
    link,
    clientAwareness: { name: `App ${system.name}`, version: system.appVersion },
    defaultOptions: { watchQuery: { fetchPolicy: 'cache-and-network', nextFetchPolicy } },
  });
  return { client, persistor };
}
