import { ApolloLink } from '@apollo/client';
import { ClientAwarenessLink } from '@apollo/client/link/client-awareness';
import UploadHttpLink from 'apollo-upload-client/UploadHttpLink.mjs';
import { from, switchMap } from 'rxjs';

import { toFormFile } from '@/platform/formFile';

import { config } from '../config';
import { UploadFile } from './UploadFile';

const isPlain = (value: object) => Object.getPrototypeOf(value) === Object.prototype;

async function readFiles(value: unknown): Promise<unknown> {
  if (value instanceof UploadFile) return toFormFile(value);
  if (Array.isArray(value)) return Promise.all(value.map(readFiles));
  if (typeof value !== 'object' || value === null || !isPlain(value)) return value;
  const entries = Object.entries(value).map(async ([key, inner]) => [key, await readFiles(inner)]);
  return Object.fromEntries(await Promise.all(entries));
}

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

/** Posts an operation to the gateway, as multipart form data if it contains files. */
export const createTransport = (): ApolloLink =>
  ApolloLink.from([
    attachFiles,
    // Sends the app's name and version as headers.
    new ClientAwarenessLink({ enhancedClientAwareness: { transport: false } }),
    new UploadHttpLink({
      uri: config.endpoint,
      headers: { 'apollo-require-preflight': 'true' },
      isExtractableFile: isFile,
    }),
  ]);
