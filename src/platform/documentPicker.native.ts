import { requireNativeModule } from 'expo';
import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';

import type { PickDocument } from '@/platform/documentPicker.types';
import { system } from '@/platform/system';
import { createUuid } from '@/platform/uuid';

export type { PickedFile } from '@/platform/documentPicker.types';

/** From modules/phone-system, on Android only. */
type ChosenDocuments = { copy: (document: string, copy: string) => Promise<void> };

/** Larger documents will be refused anyway, so there is no need to fetch them from the cloud. */
const MAX_COPY_SIZE = 20 * 1024 ** 2;

/** Copies another app's document to the folder that the picker itself uses on iOS. */
async function copy(uri: string): Promise<File> {
  const folder = new Directory(Paths.cache, 'DocumentPicker');
  folder.create({ idempotent: true });
  const file = new File(folder, createUuid());
  await requireNativeModule<ChosenDocuments>('ChosenDocuments').copy(uri, file.uri);
  return file;
}

export const pickDocument: PickDocument = async () => {
  const { assets } = await getDocumentAsync({
    type: ['application/pdf', 'image/*'],
    // On Android, the picker's own copying freezes the app while a document comes from the cloud.
    copyToCacheDirectory: system.os === 'ios',
  });
  const document = assets?.[0];
  if (!document) return null;
  const { name, mimeType: type, size = 0 } = document;
  if (size > MAX_COPY_SIZE) return { uri: document.uri, name, type, size };
  const file = system.os === 'ios' ? new File(document.uri) : await copy(document.uri);
  return { uri: file.uri, name, type, size: file.size || size };
};
