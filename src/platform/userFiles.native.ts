import { Directory, Paths } from 'expo-file-system';

import type { DeleteUserFiles } from '@/platform/userFiles.types';

/** The first two are the pickers', which copy whatever is chosen. */
const folders = ['DocumentPicker', 'ImagePicker', 'shared', 'shown'];

export const deleteUserFiles: DeleteUserFiles = () => {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    try {
      if (folder.exists) folder.delete();
    } catch (error) {
      console.warn(`The folder ${name} stays: `, error);
    }
  }
};
