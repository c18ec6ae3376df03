import type { PutFile } from '@/platform/fileUpload.types';

/** Sends a file's raw content to a URL. */
export const putFile: PutFile = async (uri, url, headers, signal) => {
  const body = await (await fetch(uri)).blob();
  return fetch(url, { method: 'PUT', headers, body, signal });
};
