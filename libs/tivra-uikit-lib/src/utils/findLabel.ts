const normalise = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .toLowerCase();

/** The first label that starts with the typed text, or else contains it. Ignores accents. */
export function findLabel(labels: readonly string[], typed: string): number {
  const search = normalise(typed);
  if (!search) return -1;
  const names = labels.map(normalise);
  const prefixMatch = names.findIndex((name) => name.startsWith(search));
  return prefixMatch < 0 ? names.findIndex((name) => name.includes(search)) : prefixMatch;
}
