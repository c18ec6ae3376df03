/** Reads the lines of text in a photo, inside the browser. */
export async function recognisePhotoText(uri: string): Promise<string[]> {
  // Loaded on demand: it is large, and seldom needed.
  const { recogniseText } = await import('@/platform/browser/textRecognition');
  return recogniseText(uri);
}
