import { requireNativeModule } from 'expo';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid, Platform, Share } from 'react-native';

import { writeCacheFile } from '@/platform/cacheFile';
import type { ExportedFile, FileExport } from '@/platform/fileExport.types';
import { system } from '@/platform/system';

/** From modules/phone-system, on Android only. */
type Downloads = { save: (name: string, type: string, content: string) => Promise<void> };

/** From modules/phone-system. On iOS, it also shares messages without a file. */
type MessageSharing = {
  share: (uri: string | null, type: string, message: string, subject: string) => Promise<void>;
};

/** The last version of Android on which writing to the downloads needs a permission. */
const ANDROID_9 = 28;

async function mayWrite(): Promise<boolean> {
  if (Number(Platform.Version) > ANDROID_9) return true;
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** Writes the content to a file, since other apps only accept files. */
async function withFile(
  { name, content }: ExportedFile,
  exportFile: (uri: string) => Promise<unknown>,
): Promise<void> {
  // Not deleted here: the other app may read it later, and iOS keeps its sheet open after a
  // cancelled mail. The next file replaces it.
  const file = writeCacheFile('shared', name, content);
  await exportFile(file.uri);
}

export const fileExport: FileExport = {
  save: async ({ name, type, content }) => {
    if (!(await mayWrite())) throw new Error('The storage permission was denied');
    await requireNativeModule<Downloads>('Downloads').save(name, type, content);
  },
  share: (file, title) => {
    // Given a type, iOS appends its own extension, and sends "bill.jpg" as "bill.jpg.jpeg".
    const mimeType = /\.\w+$/.test(file.name) ? undefined : file.type;
    return withFile(file, (uri) => shareAsync(uri, { mimeType, dialogTitle: title }));
  },
  shareMessage: async ({ message, subject, file }) => {
    const { share } = requireNativeModule<MessageSharing>('MessageSharing');
    if (file) {
      await withFile(file, (uri) => share(uri, file.type, message, subject));
    } else if (system.os === 'ios') {
      await share(null, 'text/plain', message, subject);
    } else {
      await Share.share({ message, title: subject }, { subject });
    }
  },
};
