/*
 * Checks the names and types that picked files get before upload. The first test sends a mocked
 * image picker's answer through `photos.choose` and the image converter, and the second calls the
 * document converter directly.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';

import { readFileSize } from '@/platform/fileSize';
import { photos } from '@/platform/photos';
import { system } from '@/platform/system';

import {
  convertDocumentPickerResponseToFile,
  convertImagePickerResponseToFile,
} from './convertPickedFile';

jest.mock('expo-image-picker');
jest.mock('@/platform/fileSize');

// The picker reports 7,000,000 bytes, over the limit of 5,242,880, but the copy is read as
// 1,000,000 and passes.
test.each([
  ['IMG_1.HEIC', 'image/heic', 'jpeg', 'IMG_1.jpeg', 'image/jpeg'],
  ['scan.png', 'image/png', 'png', 'scan.png', 'image/png'],
])(
  'uses Android’s converted copy of a large %s',
  async (fileName, mimeType, extension, ...expected) => {
    jest.replaceProperty(system, 'os', 'android');
    const photo = {
      uri: `file:///1.${extension}`,
      fileName,
      mimeType,
      fileSize: 7e6,
      width: 1,
      height: 1,
    };
    jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [photo] });
    jest.mocked(readFileSize).mockReturnValue(1e6);
    const file = convertImagePickerResponseToFile(await photos.choose());
    expect([file?.name, file?.type]).toEqual(expected);
  },
);

// The first name already fits its type and is kept. In the second, `.2026` starts with a digit, so
// it isn't cut off as an extension.
test.each([
  ['ticket.JPG', 'image/jpg', 'ticket.JPG'],
  ['Bill of 12.05.2026', 'application/pdf', 'Bill of 12.05.2026.pdf'],
])('%s of type %s is named %s', (name, type, expected) => {
  expect(convertDocumentPickerResponseToFile({ uri: 'file:///1', name, type }).name).toBe(expected);
});
