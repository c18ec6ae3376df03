import { File } from 'expo-file-system';

type LocalFile = { uri: string; name: string; type: string };

/** `fetch` only sends a file in a form if it has a `bytes` function. */
export const toFormFile = async (file: LocalFile): Promise<object> =>
  Object.assign(file, { bytes: () => new File(file.uri).bytes() });
