export type Span = { text: string; isBold?: boolean; isItalic?: boolean; url?: string };

const marks = [
  /\\([\\`*_{}[\]()#+.!<>-])/,
  /!?\[([^\]]*)\]\(([^\s)]+)[^)]*\)/,
  /<([a-z]+:[^\s>]+)>/,
  /(https?:\/\/[^\s<>()*]*[^\s<>()*.,;:!?])/,
  /\*\*(\S(?:.*?\S)?)\*\*/,
  /\b__(\S(?:.*?\S)?)__\b/,
  /\*(\S(?:.*?\S)?)\*/,
  /\b_([^\s_](?:.*?[^\s_])?)_\b/,
]
  .map(({ source }) => source)
  .join('|');

/** Splits a text into runs of one look each. */
export function parseSpans(text: string, look: Omit<Span, 'text'> = {}): Span[] {
  const spans: Span[] = [];
  let end = 0;
  const write = (run: string | undefined, more?: Omit<Span, 'text'>) => {
    if (run) spans.push({ text: run, ...look, ...more });
  };
  for (const match of text.matchAll(new RegExp(marks, 'gs'))) {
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
