import { File } from 'expo-file-system';

type FileAddress = { uri: string; name: string; type: string };

/** `fetch` sends a file of a form only if that has a function `bytes`. */
export const toFormFile = async (file: FileAddress): Promise<object> =>
  Object.assign(file, { bytes: () => new File(file.uri).bytes() });
