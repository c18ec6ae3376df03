import { format } from 'date-fns/format';

import { UploadFile } from '@/core/gateway';
import type { PickedFile } from '@/platform/documentPicker';

import { getMimeType } from '../../upload';

/** Reasons for refusing a document; the converters throw errors with these as their message. */
export const IMPORT_ERROR_TYPE = { WRONG_TYPE: 'WRONG_TYPE', LARGE_SIZE: 'LARGE_SIZE' } as const;
export type IMPORT_ERROR_TYPE = keyof typeof IMPORT_ERROR_TYPE;

const MAX_BYTES = 5 * 1024 * 1024;
const imageTypes = ['image/png', 'image/jpg', 'image/jpeg'];
const documentTypes = [...imageTypes, 'application/pdf'];

function convert({ uri, name, type, size }: PickedFile, accepted: readonly string[]) {
  if (size === 0) throw new Error('The file is empty');
  if (!type || !accepted.includes(type)) throw new Error(IMPORT_ERROR_TYPE.WRONG_TYPE);
  if (size !== undefined && size > MAX_BYTES) throw new Error(IMPORT_ERROR_TYPE.LARGE_SIZE);
  return new UploadFile({ uri, type, name: nameOf(type, name) });
}

/**
 * Cameras often provide no name. The extension must match the type: the upload derives the content
 * type from it.
 */
function nameOf(type: string, name = '') {
  const ending = type.replace(/.*\//, '.');
  if (getMimeType(name) === getMimeType(ending)) return name;
  const stem = name.replace(/\.[a-z]\w{1,4}$/i, '');
  return `${stem || format(new Date(), 'yyyy-MM-dd HH.mm.ss')}${ending}`;
}

export const convertDocumentPickerResponseToFile = (file: PickedFile): UploadFile =>
  convert(file, documentTypes);

/** For photos from the library or the camera; undefined if there is none. */
export const convertImagePickerResponseToFile = (photo: PickedFile | null) =>
  photo ? convert(photo, imageTypes) : undefined;
