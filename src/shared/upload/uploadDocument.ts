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

/** Stores a document, and gives the key by which the gateway finds it. */
export async function uploadDocument(client: ApolloClient, file: UploadFile): Promise<string> {
  try {
    return await upload(client, file);
  } catch (error) {
    throw new Error(`An unexpected error occurred while uploading file: ${error}`, {
      cause: error,
    });
  }
}
