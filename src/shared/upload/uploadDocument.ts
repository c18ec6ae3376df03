import type { ApolloClient } from '@apollo/client';

import type { UploadFile } from '@/core/gateway';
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

async function upload(client: ApolloClient, { uri, name }: UploadFile): Promise<string> {
  const filename = encodeURIComponent(name);
  const { data } = await client.mutate({
    mutation: CREATE_PRESIGNED_URL,
    variables: { metadata: [{ key: 'filename', value: filename }] },
  });
  const address = data?.createPresignedUrl;
  if (!address) throw new Error('The gateway gave no address');

  const { status } = await putFile(uri, address.url, {
    'x-amz-meta-filename': filename,
    'Content-Type': getMimeType(name),
  });
  if (status < 200 || status > 299) throw new Error(`The storage answered ${status}`);
  return address.s3Key;
}

/** The keys of stored documents: a form that is sent again names them without storing them again. */
const keys = new WeakMap<UploadFile, Promise<string>>();

/** Stores a document once, and gives the key by which the gateway finds it. */
export function uploadDocument(client: ApolloClient, file: UploadFile): Promise<string> {
  const known = keys.get(file);
  if (known) return known;
  const key = upload(client, file).catch((error: unknown) => {
    keys.delete(file);
    throw new Error(`An unexpected error occurred while uploading file: ${error}`, {
      cause: error,
    });
  });
  keys.set(file, key);
  return key;
}

/** The keys of all these documents, in their order, once every one has arrived. */
export const storeDocuments = (
  client: ApolloClient,
  files: readonly UploadFile[],
): Promise<string[]> => Promise.all(files.map((file) => uploadDocument(client, file)));
