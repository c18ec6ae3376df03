import { File, UploadType } from 'expo-file-system';

import type { PutFile } from '@/platform/fileUpload.types';

/** Streams a file's raw content to a URL. */
export const putFile: PutFile = async (uri, url, headers, signal) => {
  const file = new File(uri);
  // Phones delete such files when storage is low. On iOS, uploading a missing one would crash.
  if (!file.exists) throw new Error('The file no longer exists');
  return file.upload(url, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
    headers,
    signal,
  });
};
