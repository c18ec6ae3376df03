/**
 * Splits a text that has all its separators into groups, so that editing one doesn't shift the
 * others. Any other text is a single group that fills the whole mask.
 */
export function splitGroups(text: string, separator = '', count: number): string[] {
  const groups = separator ? text.split(separator.trim()) : [];
  return groups.length === count && /\w/.test(groups.at(-1) ?? '') ? groups : [text];
}
