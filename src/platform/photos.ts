import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

import type { PickedFile } from '@/platform/documentPicker';
import { system } from '@/platform/system';

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: system.os === 'ios' ? 0.2 : 0.5,
  // Else an iPhone may hand over its own format, which nobody else reads.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

function toFile({ assets }: ImagePickerResult): PickedFile | null {
  const photo = assets?.[0];
  if (!photo) return null;
  const { uri, mimeType, fileName, fileSize } = photo;
  return { uri, type: mimeType, name: fileName ?? undefined, size: fileSize };
}

/** Photos of the phone; null when the user goes back without one. */
export const photos = {
  choose: async () => toFile(await launchImageLibraryAsync(options)),
  /** Needs the camera's permission. */
  take: async () => toFile(await launchCameraAsync(options)),
};
