import { File } from 'expo-file-system';

type FileAddress = { uri: string; name: string; type: string };

/** A form sends what can give its own bytes, and no mere address. */
export const toFormFile = async (file: FileAddress): Promise<object> =>
  Object.assign(file, { bytes: () => new File(file.uri).bytes() });
