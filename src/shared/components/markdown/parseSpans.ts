export type Span = { text: string; isBold?: boolean; isItalic?: boolean; url?: string };

/**
 * The inline markup. The groups are in the order in which `parseSpans` destructures them. No pattern
 * scans past the next opening mark of its own kind. This keeps matching linear, without catastrophic
 * backtracking.
 */
const patterns = [
  // An escaped character, such as \*
  /\\([\\`*_{}[\]()#+.!<>-])/,
  // [label](url)
  /!?\[([^[\]]*)\]\((?=(?:(?!\]\()[^)])*\))([^\s)]+)[^)]*\)/,
  // <url>
  /<([a-z]+:[^\s<>]+)>/,
  // A bare URL, without the punctuation after it
  /(https?:\/\/[^\s<>()*]*[^\s<>()*.,;:!?])/,
  // **bold**, __bold__, *italic*, _italic_
  /\*\*(?=\*?[^\s*])((?:(?!\*\*).)*[^\s*])\*\*/,
  /\b__(?=[^\s_])((?:(?!\b__|__\b).)*[^\s_])__\b/,
  /(?<!\*)\*(?=[^\s*])((?:\*\*|[^*])*[^\s*])\*/,
  /\b_(?=[^\s_])((?:__|(?!__|\b_|_\b).)*[^\s_])_\b/,
];
const anyPattern = new RegExp(patterns.map(({ source }) => source).join('|'), 'gs');

/** Splits a text into runs of uniform style. */
export function parseSpans(text: string, style: Omit<Span, 'text'> = {}): Span[] {
  const spans: Span[] = [];
  let end = 0;
  const addSpan = (run: string | undefined, extraStyle?: Omit<Span, 'text'>) => {
    if (run) spans.push({ text: run, ...style, ...extraStyle });
  };
  for (const match of text.matchAll(anyPattern)) {
    const [markup, escaped, label, url, autolink, bareUrl, bold, bold2, italic, italic2] = match;
    addSpan(text.slice(end, match.index));
    end = match.index + markup.length;
    addSpan(escaped);
    if (url && label) spans.push(...parseSpans(label, { ...style, url }));
    else addSpan(url ?? autolink ?? bareUrl, { url: url ?? autolink ?? bareUrl });
    spans.push(...parseSpans(bold ?? bold2 ?? '', { ...style, isBold: true }));
    spans.push(...parseSpans(italic ?? italic2 ?? '', { ...style, isItalic: true }));
  }
  addSpan(text.slice(end));
  return spans;
}
