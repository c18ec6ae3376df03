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

let way: Promise<ApolloLink> | undefined;

/** At the start, what is stored shows before the way to the gateway is built, or anything asked. */
const openWay = () =>
  (way ??= new Promise((resolve) => {
    afterFrame(() => resolve(ApolloLink.from([setLinks(), createTransport()])));
  }));

const link = new ApolloLink((operation, forward) =>
  from(openWay()).pipe(switchMap((links) => links.request(operation, forward))),
);

/** After its first answer a query reads the cache, and asks again only for what is missing there. */
const nextFetchPolicy = (current: WatchQueryFetchPolicy): WatchQueryFetchPolicy =>
  current === 'network-only' || current === 'cache-and-network' ? 'cache-first' : current;

/** The one client of the gateway, with the answers that an earlier run of the app has kept. */
export async function initGraphQLClient(): Promise<Gateway> {
  const cache = initGraphQLCache();
  const persistor = createPersistor(cache, cacheStore);
  await persistor.restore();
  // The phone may end the app at any time once it is no longer in front.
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
