/**
 * The keys of a list's rows, for React: each row's id, and another text where the list holds an id
 * again. Rows with equal keys would double, or stay when their list has changed.
 */
export function keysOf<Row>(
  rows: readonly Row[] | null | undefined,
  idOf: (row: Row) => string | number | null | undefined,
): string[] {
  const taken = new Set<string>();
  for (const row of rows ?? []) {
    let key = String(idOf(row));
    while (taken.has(key)) key += '+';
    taken.add(key);
  }
  return [...taken];
}
