/**
 * The groups of a text that has all its separators: whoever mends one leaves the others as they are,
 * also while it is short. Any other text is one group, which flows through the whole mask.
 */
export function ownGroups(text: string, separator = '', count: number): string[] {
  const groups = separator ? text.split(separator.trim()) : [];
  return groups.length === count && /\w/.test(groups.at(-1) ?? '') ? groups : [text];
}
