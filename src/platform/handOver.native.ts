import { requireNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid, Platform } from 'react-native';

import type { HandOver } from '@/platform/handOver.types';
import { system } from '@/platform/system';

/** Of modules/downloads, which only Android has. */
type Downloads = { save: (name: string, type: string, content: string) => Promise<void> };

/** The last version of Android that asks before an app may write outside its own folder. */
const ANDROID_9 = 28;

async function mayWrite(): Promise<boolean> {
  if (Number(Platform.Version) > ANDROID_9) return true;
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const handOver: HandOver = {
  save: async ({ name, type, content }) => {
    if (!(await mayWrite())) throw new Error('The user lets no file be written');
    await requireNativeModule<Downloads>('Downloads').save(name, type, content);
  },
  share: async ({ name, type, content }, title) => {
    // The chosen app may read its file after Android has returned here: the next one replaces it.
    const folder = new Directory(Paths.cache, 'shared');
    if (folder.exists) folder.delete();
    folder.create();
    const file = new File(folder, name);
    file.write(content, { encoding: 'base64' });
    await shareAsync(file.uri, { mimeType: type, dialogTitle: title });
    if (system.os === 'ios') file.delete();
  },
};
