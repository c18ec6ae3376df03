import type { ApolloClient } from '@apollo/client';

import {
  runCancellable,
  throwIfCancelled,
  type MutationClient,
  type UploadFile,
} from '@/core/gateway';
import { withTimeout } from '@/core/withTimeout';
import { graphql } from '@/graphql/graphql';
import { putFile } from '@/platform/fileUpload';

import { getMimeType } from './getMimeType';

export const CREATE_PRESIGNED_URL = graphql(`
  mutation CreatePresignedUrl($metadata: [S3MetadataInput!]) {
    createPresignedUrl(request: { metadata: $metadata }) {
      s3Key
      url
    }
  }
`);

const URL_TIMEOUT = 20_000;
/** Enough for the largest document on a slow connection. */
const UPLOAD_TIMEOUT = 120_000;
const TIMEOUT_STEP = 1000;

/**
 * Resolves to undefined after the timeout, which counts only while the app runs: iOS suspends it on
 * a locked phone, but continues the upload. An ordinary timer would then expire before the response
 * arrives.
 */
async function waitForResponse<Response>(request: Promise<Response>) {
  for (let elapsed = 0; elapsed < UPLOAD_TIMEOUT; elapsed += TIMEOUT_STEP) {
    const response = await withTimeout(request, TIMEOUT_STEP, undefined);
    if (response) return response;
  }
  return undefined;
}

async function upload(client: ApolloClient, { uri, name }: UploadFile): Promise<string> {
  const filename = encodeURIComponent(name);
  const { data } = await client.mutate({
    mutation: CREATE_PRESIGNED_URL,
    variables: { metadata: [{ key: 'filename', value: filename }] },
    // No screen depends on it, and an unused upload URL does no harm.
    context: { skipResend: true, timeLimit: URL_TIMEOUT },
  });
  const target = data?.createPresignedUrl;
  if (!target) throw new Error('The gateway returned no upload URL');

  const headers = { 'x-amz-meta-filename': filename, 'Content-Type': getMimeType(name) };
  const controller = new AbortController();
  const request = putFile(uri, target.url, headers, controller.signal);
  const response = await waitForResponse(request);
  if (!response) {
    // Otherwise it would continue, and take bandwidth from the next attempt.
    controller.abort();
    throw new Error('The upload timed out');
  }
  const { status } = response;
  if (status < 200 || status > 299) throw new Error(`The storage responded with ${status}`);
  return target.s3Key;
}

/** Keys of uploaded documents, so that sending a form again doesn't upload them again. */
const keys = new WeakMap<UploadFile, Promise<string>>();

/** Uploads a document once, and returns its key for the gateway. */
function uploadDocument(client: ApolloClient, file: UploadFile): Promise<string> {
  const cached = keys.get(file);
  if (cached) return cached;
  const key = upload(client, file).catch((error: unknown) => {
    keys.delete(file);
    throw new Error(`An unexpected error occurred while uploading file: ${error}`, {
      cause: error,
    });
  });
  keys.set(file, key);
  return key;
}

/** One after the other: on a slow connection, parallel uploads would all time out. */
async function uploadSequentially(
  client: ApolloClient | MutationClient,
  files: readonly UploadFile[],
) {
  const stored: string[] = [];
  for (const file of files) {
    if ('scope' in client) throwIfCancelled(client);
    stored.push(await uploadDocument(client, file));
  }
  return stored;
}

/** Uploads all documents, and resolves to their keys in the same order. */
export const storeDocuments = async (
  client: ApolloClient | MutationClient,
  files: readonly UploadFile[],
): Promise<string[]> =>
  files.length > 0 ? runCancellable(client, uploadSequentially(client, files)) : [];
