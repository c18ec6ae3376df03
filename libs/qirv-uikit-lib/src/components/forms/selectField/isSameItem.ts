/** Records are the same choice when they hold the same, whichever copy of them the form has. */
export function isSameItem(one: unknown, other: unknown) {
  return one === other || JSON.stringify(one) === JSON.stringify(other);
}
