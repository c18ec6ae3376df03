import { File } from 'expo-file-system';

/** Of a file on this phone, in bytes; nothing when it cannot be told. */
export const readFileSize = (uri: string): number | undefined => new File(uri).size ?? undefined;
