import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';

import { config } from '../config';

/** The notification service has a client of its own, which shares nothing with the gateway's. */
export const initNotificationsApiClient = async (token = ''): Promise<ApolloClient> =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: new HttpLink({ uri: config.notificationApiUrl, headers: { 'x-authorization': token } }),
  });
