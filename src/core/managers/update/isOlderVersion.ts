const toNumbers = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Compares "2.10" and "2.9.1" number by number. A part that is not a number counts as 0. */
export function isOlderVersion(version: string, than: string): boolean {
  const [a, b] = [toNumbers(version), toNumbers(than)];
  for (let index = 0; index < Math.max(a.length, b.length); index += 1) {
    const difference = (a[index] || 0) - (b[index] || 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}
