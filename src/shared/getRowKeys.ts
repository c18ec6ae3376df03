/**
 * React keys for a list's rows: each row's id, with a suffix if the list contains it again. Rows
 * with equal keys would be duplicated, or stay after they were removed.
 */
export function getRowKeys<Row>(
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
