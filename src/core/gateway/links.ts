import { ApolloLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { from, switchMap } from 'rxjs';

import { ErrorType } from '@/graphql/schema';

import { LocalizeTools } from '../localization/LocalizeTools';
import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { isApiError } from './errors';
import { readLinks } from './reads';

const tools = OpenIdConnectTools.getInstance();

const toHeader = (accessToken: string | null) => (accessToken ? `Bearer ${accessToken}` : '');

/** Replaces the refused token, unless another call has done so meanwhile. */
async function renewToken(refusedHeader: unknown): Promise<void> {
  const isRenewed = toHeader(await tools.getAccessToken()) !== refusedHeader;
  if (!isRenewed) await tools.refreshAccessToken();
  console.info('set token to headers');
}

/** Sends an operation once more when the gateway takes its token for no good. */
const retryUnauthenticated = new ErrorLink(({ error, operation, forward }) => {
  if (!isApiError(error, ErrorType.Unauthenticated)) return undefined;
  const renewal = renewToken(operation.getContext().headers?.authorization).catch(() => undefined);
  return from(renewal).pipe(switchMap(() => forward(operation)));
});

const addHeaders = new SetContextLink(async ({ headers }) => {
  await tools.refreshAccessTokenIfNeeded();
  return {
    headers: {
      ...headers,
      'Accept-Language': LocalizeTools.getMainLocale(true),
      authorization: toHeader(await tools.getAccessToken()),
    },
  };
});

/** What every operation passes on its way to the gateway: it speaks for whoever is signed in. */
export const setLinks = (): ApolloLink =>
  ApolloLink.from([readLinks, retryUnauthenticated, addHeaders]);
