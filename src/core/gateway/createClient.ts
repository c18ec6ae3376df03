import { ApolloClient, type WatchQueryFetchPolicy } from '@apollo/client';

import { cacheStore } from '@/platform/cacheStore';
import { foreground } from '@/platform/foreground';
import { system } from '@/platform/system';

import { createCache } from './createCache';
import { createPersistor, type Persistor } from './createPersistor';
import { createLinks } from './links';

export type Gateway = { client: ApolloClient; persistor: Persistor };

/** After its first answer a query reads the cache, and asks again only for what is missing there. */
const nextFetchPolicy = (current: WatchQueryFetchPolicy): WatchQueryFetchPolicy =>
  current === 'network-only' || current === 'cache-and-network' ? 'cache-first' : current;

/** The one client of the gateway, with the answers that an earlier run of the app has kept. */
export async function createClient(): Promise<Gateway> {
  const cache = createCache();
  const persistor = createPersistor(cache, cacheStore);
  await persistor.restore();
  // The phone may end the app at any time once it is no longer in front.
  foreground.subscribe((state) => {
    if (state !== 'active') void persistor.flush();
  });

  const client = new ApolloClient({
    cache,
    link: createLinks(),
    clientAwareness: { name: `App ${system.name}`, version: system.appVersion },
    defaultOptions: { watchQuery: { fetchPolicy: 'cache-and-network', nextFetchPolicy } },
  });
  return { client, persistor };
}
