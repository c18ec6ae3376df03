/** Browsers report the size together with the file. */
export const readFileSize = (_uri: string): number | undefined => undefined;
