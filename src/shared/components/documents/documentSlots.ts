import type { UploadFile } from '@/core/gateway';

/** A field's slots hold the files chosen in its form, then the documents stored before. */
export type Documents<Stored> = { files: readonly UploadFile[]; stored: readonly Stored[] };

export function removeDocument<Stored>(
  { files, stored }: Documents<Stored>,
  slot: number,
): Documents<Stored> {
  return {
    files: files.filter((_, index) => index !== slot),
    stored: stored.filter((_, index) => index + files.length !== slot),
  };
}

/** The new file takes the place of the pressed slot's; a field with one slot always exchanges. */
export function addDocument<Stored>(
  documents: Documents<Stored>,
  file: UploadFile,
  { pressedSlot, maximum }: { pressedSlot?: number; maximum: number },
): Documents<Stored> {
  const kept = pressedSlot === undefined ? documents : removeDocument(documents, pressedSlot);
  return { ...kept, files: maximum > 1 ? [...kept.files, file] : [file] };
}
