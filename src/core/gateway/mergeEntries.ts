import type { FieldMergeFunction, Reference, StoreObject } from '@apollo/client';

type Entry = Reference | StoreObject;

/**
 * For lists whose entries have no id and of which documents select different fields: the entries
 * of an answer are laid over those known under the same key field, or at the same place when no
 * key is named. Otherwise one screen's answer would wipe another's fields, and both would ask for
 * theirs again for ever.
 */
export function mergeEntries(keyField?: string): FieldMergeFunction<readonly Entry[]> {
  return (known = [], incoming, { mergeObjects, readField }) => {
    const keyOf = (entry: Entry, index: number) => (keyField ? readField(keyField, entry) : index);
    const knownByKey = new Map(known.map((entry, index) => [keyOf(entry, index), entry]));
    return incoming.map((entry, index) => {
      const key = keyOf(entry, index);
      const match = key === undefined ? undefined : knownByKey.get(key);
      return match && entry ? mergeObjects(match, entry) : entry;
    });
  };
}
