const french = new Intl.NumberFormat('fr-FR');

/** 1234.5, a number or its text, reads "1 234,5"; what is no number stays as it is. */
export function formatProgress(amount: number | string): string {
  const value = Number(amount);
  return Number.isNaN(value) ? String(amount) : french.format(value);
}
