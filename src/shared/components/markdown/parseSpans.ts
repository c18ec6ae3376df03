export type Span = { text: string; isBold?: boolean; isItalic?: boolean; url?: string };

/**
 * No pattern scans past the next opening mark of its own kind. This keeps matching linear, without
 * catastrophic backtracking.
 */
const marks = [
  /\\([\\`*_{}[\]()#+.!<>-])/,
  /!?\[([^[\]]*)\]\((?=(?:(?!\]\()[^)])*\))([^\s)]+)[^)]*\)/,
  /<([a-z]+:[^\s<>]+)>/,
  /(https?:\/\/[^\s<>()*]*[^\s<>()*.,;:!?])/,
  /\*\*(?=\*?[^\s*])((?:(?!\*\*).)*[^\s*])\*\*/,
  /\b__(?=[^\s_])((?:(?!\b__|__\b).)*[^\s_])__\b/,
  /(?<!\*)\*(?=[^\s*])((?:\*\*|[^*])*[^\s*])\*/,
  /\b_(?=[^\s_])((?:__|(?!__|\b_|_\b).)*[^\s_])_\b/,
];
const anyMark = new RegExp(marks.map(({ source }) => source).join('|'), 'gs');

/** Splits a text into runs of uniform style. */
export function parseSpans(text: string, look: Omit<Span, 'text'> = {}): Span[] {
  const spans: Span[] = [];
  let end = 0;
  const write = (run: string | undefined, more?: Omit<Span, 'text'>) => {
    if (run) spans.push({ text: run, ...look, ...more });
  };
  for (const match of text.matchAll(anyMark)) {
    const [mark, escaped, label, url, address, bare, bold, strong, italic, soft] = match;
    write(text.slice(end, match.index));
    end = match.index + mark.length;
    write(escaped);
    if (url && label) spans.push(...parseSpans(label, { ...look, url }));
    else write(url ?? address ?? bare, { url: url ?? address ?? bare });
    spans.push(...parseSpans(bold ?? strong ?? '', { ...look, isBold: true }));
    spans.push(...parseSpans(italic ?? soft ?? '', { ...look, isItalic: true }));
  }
  write(text.slice(end));
  return spans;
}
