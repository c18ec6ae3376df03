const toNumbers = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Compares "2.10" and "2.9.1" number by number; what is no number counts as 0. */
export function isOlderVersion(version: string, than: string): boolean {
  const [own, other] = [toNumbers(version), toNumbers(than)];
  for (let index = 0; index < Math.max(own.length, other.length); index += 1) {
    const difference = (own[index] || 0) - (other[index] || 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}
