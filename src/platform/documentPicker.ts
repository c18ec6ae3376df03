import { getDocumentAsync } from 'expo-document-picker';

import { readFileSize } from '@/platform/fileSize';

export type PickedFile = {
  /** Where the app can read it. */
  uri: string;
  name?: string;
  /** Its content type, as the phone knows it. */
  type?: string;
  /** In bytes. */
  size?: number;
};

/** Lets the user choose one PDF document or picture; null when they go back without one. */
export async function pickDocument(): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync({ type: ['application/pdf', 'image/*'] });
  const file = assets?.[0];
  if (!file) return null;
  const { uri, name, mimeType: type, size } = file;
  return { uri, name, type, size: readFileSize(uri) ?? size };
}
