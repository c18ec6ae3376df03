import { parseMarkdown } from './parseMarkdown';

/** A compact notation: "B" and "I" mark bold and italic text, "→" precedes a link's URL. */
const summarise = (text: string) =>
  parseMarkdown(text).map(({ kind, marker, depth, spans }) => {
    const runs = spans.map((span) => {
      const style = `${span.isBold ? 'B' : ''}${span.isItalic ? 'I' : ''}`;
      return `${style}[${span.text}]${span.url ? `→${span.url}` : ''}`;
    });
    return [kind, marker, depth || undefined, runs.join('')].filter(Boolean).join(' ');
  });

test.each([
  [
    '### A title ###\nand text\n\nmore',
    ['heading [A title]', 'paragraph [and text]', 'paragraph [more]'],
  ],
  ['one\r\ntwo', ['paragraph [one\ntwo]']],
  ['- a\n  goes on\n  - b\n2. c', ['item • [a\ngoes on]', 'item • 1 [b]', 'item 2. [c]']],
  ['a\n\n---\n\nb', ['paragraph [a]', 'paragraph [b]']],
  [
    'Up to **€100 *per* card**, 2 * 3 * 4',
    ['paragraph [Up to ]B[€100 ]BI[per]B[ card][, 2 * 3 * 4]'],
  ],
  ['__a__ and _b_, not snake_case_name', ['paragraph B[a][ and ]I[b][, not snake_case_name]']],
  ['*a* and *b **c** d*', ['paragraph I[a][ and ]I[b ]BI[c]I[ d]']],
  ['Name: ________, ******', ['paragraph [Name: ________, ******]']],
  ['\\*as typed\\*', ['paragraph [*][as typed][*]']],
  ['[**How?**](https://a.fr/x_y_z "Help")', ['paragraph B[How?]→https://a.fr/x_y_z']],
  [
    'See https://a.fr/b. Or <mailto:a@b.fr>',
    ['paragraph [See ][https://a.fr/b]→https://a.fr/b[. Or ][mailto:a@b.fr]→mailto:a@b.fr'],
  ],
  ['\n', []],
])('%j', (text, blocks) => {
  expect(summarise(text)).toEqual(blocks);
});

test.each([
  '[',
  '[a](x',
  '[a](x ',
  '<a:',
  '**a ',
  '*a **b ',
  '__a ',
  '_a __b ',
  '# a\t',
  '- \u2028',
])('parses a long run of %j quickly', (beginning) => {
  const start = performance.now();
  parseMarkdown(`# a${beginning.repeat(50_000)}b`);
  expect(performance.now() - start).toBeLessThan(2000);
});
