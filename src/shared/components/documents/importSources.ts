import type { UploadFile } from '@/core/gateway';
import { pickDocument } from '@/platform/documentPicker';
import { photos } from '@/platform/photos';

import {
  convertDocumentPickerResponseToFile,
  convertImagePickerResponseToFile,
} from './convertPickedFile';

export type ImportSource = {
  name: 'fromFile' | 'fromLibrary' | 'picture';
  event: string;
  /** Nothing when the user goes back without a file; fails when the file is refused. */
  pick: () => Promise<UploadFile | undefined>;
};

export const importSources: readonly ImportSource[] = [
  {
    name: 'fromFile',
    event: 'fromFilesImportDoc',
    pick: async () => {
      const file = await pickDocument();
      if (file) return convertDocumentPickerResponseToFile(file);
      console.log('User cancelled file picker');
      return undefined;
    },
  },
  {
    name: 'fromLibrary',
    event: 'fromPhotoAlbumImportDoc',
    pick: async () => convertImagePickerResponseToFile(await photos.choose()),
  },
  {
    name: 'picture',
    event: 'takePhotoImportDoc',
    pick: async () => convertImagePickerResponseToFile(await photos.take()),
  },
];
