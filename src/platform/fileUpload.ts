import type { PutFile } from '@/platform/fileUpload.types';

/** Sends a file's content, as it is, to an address that takes it. */
export const putFile: PutFile = async (uri, url, headers, signal) => {
  const body = await (await fetch(uri)).blob();
  return fetch(url, { method: 'PUT', headers, body, signal });
};
