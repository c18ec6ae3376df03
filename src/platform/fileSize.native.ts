import { File } from 'expo-file-system';

/** The size of a file in bytes; undefined if it is unknown. */
export const readFileSize = (uri: string): number | undefined => new File(uri).size || undefined;
