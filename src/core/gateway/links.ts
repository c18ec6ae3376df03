import { ApolloLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import UploadHttpLink from 'apollo-upload-client/UploadHttpLink.mjs';
import { from, switchMap } from 'rxjs';

import { ErrorType } from '@/graphql/schema';
import { toFormFile } from '@/platform/formFile';

import { config } from '../config';
import { LocalizeTools } from '../localization/LocalizeTools';
import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { isApiError } from './errors';
import { UploadFile } from './UploadFile';

const tools = OpenIdConnectTools.getInstance();

const toHeader = (accessToken: string | null) => (accessToken ? `Bearer ${accessToken}` : '');

/** Replaces the refused token, unless another call has done so meanwhile. */
async function renewToken(refusedHeader: unknown): Promise<void> {
  const isRenewed = toHeader(await tools.getAccessToken()) !== refusedHeader;
  if (!isRenewed) await tools.refreshAccessToken();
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

async function readFiles(value: unknown): Promise<unknown> {
  if (value instanceof UploadFile) return toFormFile(value);
  if (Array.isArray(value)) return Promise.all(value.map(readFiles));
  if (typeof value !== 'object' || value === null || !isPlain(value)) return value;
  const entries = Object.entries(value).map(async ([key, inner]) => [key, await readFiles(inner)]);
  return Object.fromEntries(await Promise.all(entries));
}

const isPlain = (value: object) => Object.getPrototypeOf(value) === Object.prototype;

const hasFiles = (value: unknown): boolean =>
  value instanceof UploadFile ||
  (typeof value === 'object' && value !== null && Object.values(value).some(hasFiles));

const attachFiles = new ApolloLink((operation, forward) => {
  if (!hasFiles(operation.variables)) return forward(operation);
  return from(readFiles(operation.variables)).pipe(
    switchMap((variables) => {
      Object.assign(operation.variables, variables);
      return forward(operation);
    }),
  );
});

const isFile = (value: unknown) =>
  value instanceof UploadFile || (typeof Blob !== 'undefined' && value instanceof Blob);

export const createLinks = (): ApolloLink =>
  ApolloLink.from([
    retryUnauthenticated,
    addHeaders,
    attachFiles,
    new UploadHttpLink({
      uri: config.endpoint,
      headers: { 'apollo-require-preflight': 'true' },
      isExtractableFile: isFile,
    }),
  ]);
