const french = new Intl.NumberFormat('fr-FR');

/** Formats 1234.5, a number or a string, as "1 234,5". Returns other strings as they are. */
export function formatProgress(amount: number | string): string {
  const value = Number(amount);
  return Number.isNaN(value) ? String(amount) : french.format(value);
}
