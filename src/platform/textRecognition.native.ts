import { File } from 'expo-file-system';
import { extractTextFromImage } from 'expo-text-extractor';

/** Reads the lines of text in a photo, on the device itself. The photo is deleted in any case. */
export async function recognisePhotoText(uri: string): Promise<string[]> {
  try {
    const texts = await extractTextFromImage(uri);
    return texts.flatMap((text) => text.split('\n')).map((line) => line.trim());
  } finally {
    new File(uri).delete();
  }
}
