const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .toLowerCase();

/** The first label that starts with the typed text, or else contains it. Ignores accents. */
export function findLabel(labels: readonly string[], typed: string): number {
  const wanted = plain(typed);
  if (!wanted) return -1;
  const names = labels.map(plain);
  const beginning = names.findIndex((name) => name.startsWith(wanted));
  return beginning < 0 ? names.findIndex((name) => name.includes(wanted)) : beginning;
}
