import { Directory, Paths } from 'expo-file-system';

import type { DeleteUserFiles } from '@/platform/userFiles.types';

/** Copies of picked documents and pictures, photos of documents, and files of `writeCacheFile`. */
const folders = ['DocumentPicker', 'ImagePicker', 'Camera', 'ImageManipulator', 'shared', 'shown'];

export const deleteUserFiles: DeleteUserFiles = () => {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    try {
      if (folder.exists) folder.delete();
    } catch (error) {
      console.warn(`The folder ${name} could not be deleted: `, error);
    }
  }
};
