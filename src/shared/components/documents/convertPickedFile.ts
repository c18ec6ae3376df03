import { format } from 'date-fns/format';

import { UploadFile } from '@/core/gateway';
import type { PickedFile } from '@/platform/documentPicker';

import { getMimeType } from '../../upload';

/** Why a document was refused. The converters throw errors with these as their message. */
export const IMPORT_ERROR_TYPE = { WRONG_TYPE: 'WRONG_TYPE', LARGE_SIZE: 'LARGE_SIZE' } as const;
export type IMPORT_ERROR_TYPE = keyof typeof IMPORT_ERROR_TYPE;

const MAX_BYTES = 5 * 1024 * 1024;
const imageTypes = ['image/png', 'image/jpg', 'image/jpeg'];
const documentTypes = [...imageTypes, 'application/pdf'];

function convert({ uri, name, type, size }: PickedFile, accepted: readonly string[]) {
  if (size === 0) throw new Error('The file is empty');
  if (!type || !accepted.includes(type)) throw new Error(IMPORT_ERROR_TYPE.WRONG_TYPE);
  if (size !== undefined && size > MAX_BYTES) throw new Error(IMPORT_ERROR_TYPE.LARGE_SIZE);
  return new UploadFile({ uri, type, name: toFileName(type, name) });
}

/**
 * Cameras often provide no name. The extension must match the type: the upload derives the content
 * type from it.
 */
function toFileName(type: string, name = '') {
  const extension = type.replace(/.*\//, '.');
  if (getMimeType(name) === getMimeType(extension)) return name;
  const baseName = name.replace(/\.[a-z]\w{1,4}$/i, '');
  return `${baseName || format(new Date(), 'yyyy-MM-dd HH.mm.ss')}${extension}`;
}

export const convertDocumentPickerResponseToFile = (file: PickedFile): UploadFile =>
  convert(file, documentTypes);

/** For photos from the library or the camera; undefined if there is none. */
export const convertImagePickerResponseToFile = (photo: PickedFile | null) =>
  photo ? convert(photo, imageTypes) : undefined;
