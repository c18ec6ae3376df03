import type { UploadFile } from '@/core/gateway';

/** The slots of a field: first the stored documents, then the files added in the form. */
export type Documents<Stored> = { files: readonly UploadFile[]; stored: readonly Stored[] };

export function removeDocument<Stored>(
  { files, stored }: Documents<Stored>,
  slot: number,
): Documents<Stored> {
  return {
    files: files.filter((_, index) => index + stored.length !== slot),
    stored: stored.filter((_, index) => index !== slot),
  };
}

/**
 * Replaces the document in the pressed slot. In the empty slot, appends the file, or replaces the
 * only one that is allowed.
 */
export function addDocument<Stored>(
  documents: Documents<Stored>,
  file: UploadFile,
  { pressedSlot, maximum }: { pressedSlot?: number; maximum: number },
): Documents<Stored> {
  if (pressedSlot === undefined) {
    return { ...documents, files: maximum > 1 ? [...documents.files, file] : [file] };
  }
  const { files, stored } = removeDocument(documents, pressedSlot);
  const index = Math.max(pressedSlot - documents.stored.length, 0);
  return { stored, files: [...files.slice(0, index), file, ...files.slice(index)] };
}
