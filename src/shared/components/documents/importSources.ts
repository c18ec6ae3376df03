/*
 * Defines the ways to import a document, each pairing a picker with the conversion to an
 * `UploadFile`. Converting inside `pick` means that a refused file rejects the same promise as a
 * failed pick, so the sheet handles both in one place.
 */
import type { UploadFile } from '@/core/gateway';
import { pickDocument, type PickedFile } from '@/platform/documentPicker';
import { photos } from '@/platform/photos';

import {
  convertDocumentPickerResponseToFile,
  convertImagePickerResponseToFile,
} from './convertPickedFile';

export type ImportSource = {
  name: 'fromFile' | 'fromLibrary' | 'picture';
  event: string;
  /** Resolves to undefined if the user cancels. Rejects if the file is refused or unreadable. */
  pick: (takePhoto: () => Promise<PickedFile | null>) => Promise<UploadFile | undefined>;
};

/**
 * The sheet shows its rows in this order, and their test IDs contain the index.
 */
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
    pick: async (takePhoto) => convertImagePickerResponseToFile(await takePhoto()),
  },
];
