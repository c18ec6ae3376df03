/** Compares by value: the form may hold a copy of the item. */
export function isSameItem(a: unknown, b: unknown) {
  return a === b || JSON.stringify(a) === JSON.stringify(b);
}
