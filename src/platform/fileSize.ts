/** A browser tells it with the file. */
export const readFileSize = (_uri: string): number | undefined => undefined;
