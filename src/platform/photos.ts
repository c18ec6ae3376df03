import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

import type { PickedFile } from '@/platform/documentPicker';
import { readFileSize } from '@/platform/fileSize';
import { system } from '@/platform/system';

/** Good enough to read a document, and small enough to upload it. */
export const photoQuality = system.os === 'ios' ? 0.2 : 0.5;

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: photoQuality,
  // Otherwise iPhones may return their own format, which hardly anything else can read.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

/**
 * Android's picker returns a compressed copy, but the original's type: PNGs stay PNGs, and
 * everything else becomes a JPEG. Browsers return the original.
 */
const findType = ({ uri, mimeType }: ImagePickerAsset) =>
  system.os === 'android' && uri.startsWith('file:') && !uri.endsWith('.png')
    ? 'image/jpeg'
    : mimeType;

function toFile({ assets }: ImagePickerResult): PickedFile | null {
  const photo = assets?.[0];
  if (!photo) return null;
  const { uri, fileName, fileSize } = photo;
  const size = readFileSize(uri) ?? fileSize;
  return { uri, type: findType(photo), name: fileName ?? undefined, size };
}

/** The phone's photo library; null if the user cancels. */
export const photos = {
  choose: async () => toFile(await launchImageLibraryAsync(options)),
};
