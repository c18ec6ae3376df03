/** Compares by value: the form may hold a copy of the item. */
export function isSameItem(one: unknown, other: unknown) {
  return one === other || JSON.stringify(one) === JSON.stringify(other);
}
