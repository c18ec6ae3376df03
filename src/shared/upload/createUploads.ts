import type { UploadFile } from '@/core/gateway';

type Store = (files: readonly UploadFile[]) => Promise<string[]>;

/**
 * Gives a function that stores the documents chosen and tells their keys, in the same order. Only
 * the latest choice counts: there are no keys until all its documents are stored, and earlier calls
 * that are still under way end as it does.
 */
export function createUploads(store: Store, tellKeys: (keys: readonly string[]) => void) {
  let latest: Promise<void> | undefined;

  return (files: readonly UploadFile[] = []): Promise<void> => {
    tellKeys([]);
    const call: Promise<void> = store(files).then(
      (keys) => (call === latest ? tellKeys(keys) : latest),
      (error: unknown) => {
        if (call === latest) throw error;
        return latest;
      },
    );
    latest = call;
    return call;
  };
}
