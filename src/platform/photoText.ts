/** Reads the lines of text in a photo, inside the browser. */
export async function readPhotoText(uri: string): Promise<string[]> {
  // Loaded on demand: it is large, and seldom needed.
  const { readText } = await import('@/platform/browser/textReader');
  return readText(uri);
}
