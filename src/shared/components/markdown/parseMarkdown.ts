import { parseSpans, type Span } from './parseSpans';

export type Block = {
  kind: 'heading' | 'item' | 'paragraph';
  /** The bullet or number of a list item. */
  marker?: string;
  /** Nesting level of a list item, from 0. */
  depth?: number;
  spans: Span[];
};

type Lines = Omit<Block, 'spans'> & { lines: string[] };

const heading = /^ {0,3}#{1,6}\s+(?=\S)(.*[^\s#])[\s#]*$/s;
const horizontalRule = /^ {0,3}([-*_])(?: *\1){2,}$/;
const item = /^(\s*)([-*+]|\d+[.)])\s+(.+)$/s;

/** The heading or list item that starts on this line, if any. */
function startBlock(line: string): Lines | undefined {
  const title = heading.exec(line)?.[1];
  if (title) return { kind: 'heading', lines: [title] };
  const [, indent = '', marker, text] = item.exec(line) ?? [];
  if (!marker || !text) return undefined;
  return {
    kind: 'item',
    marker: /\d/.test(marker) ? marker : '•',
    depth: Math.floor(indent.length / 2),
    lines: [text],
  };
}

/** Parses the Markdown subset that shops use: headings, lists, paragraphs, emphasis and links. */
export function parseMarkdown(text: string): Block[] {
  const blocks: Lines[] = [];
  let current: Lines | undefined;
  for (const line of text.split('\n').map((rawLine) => rawLine.trimEnd())) {
    if (line === '' || horizontalRule.test(line)) {
      current = undefined;
      continue;
    }
    const newBlock = startBlock(line);
    if (!newBlock && current) {
      current.lines.push(line.trimStart());
      continue;
    }
    const block = newBlock ?? { kind: 'paragraph', lines: [line.trimStart()] };
    blocks.push(block);
    current = block.kind === 'heading' ? undefined : block;
  }
  return blocks.map(({ lines, ...block }) => ({ ...block, spans: parseSpans(lines.join('\n')) }));
}
