import { File, UploadType } from 'expo-file-system';

import type { PutFile } from '@/platform/fileUpload.types';

/** Streams a file's raw content to a URL. */
export const putFile: PutFile = (uri, url, headers, signal) =>
  new File(uri).upload(url, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
    headers,
    signal,
  });
