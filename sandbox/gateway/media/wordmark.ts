import { setLine, type FontName } from './lettering.ts';
import { words } from './pen.ts';

type Box = { x: number; y: number; width: number; height: number };
type Type = { font: FontName; colour: string; largest: number };

/** Fits a name into a box, left-aligned, in as few lines as its size allows. */
export function wordmark(text: string, box: Box, { font, colour, largest }: Type): string {
  const widthOf = (line: string) => setLine(line, font).width;
  const leading = 1;
  const layouts = [1, 2, 3].map((count) => {
    const lines = breakLines(text.split(' '), count, widthOf);
    const widest = Math.max(...lines.map(widthOf));
    const size = Math.min(box.width / widest, box.height / (lines.length * leading), largest);
    return { lines, size };
  });
  const { lines, size } = layouts.reduce((best, layout) =>
    layout.size > best.size * 1.05 ? layout : best,
  );
  // Capitals are about 0.7 em high: that much of the first line is above its baseline.
  const height = (0.7 + (lines.length - 1) * leading) * size;
  const y = box.y + (box.height - height) / 2 + 0.7 * size;
  return words(lines.join('\n'), { font, size, colour, x: box.x, y, align: 'left', leading });
}

/** Breaks words into `count` lines so that the widest is as narrow as possible. */
function breakLines(words: string[], count: number, widthOf: (line: string) => number): string[] {
  if (count === 1 || words.length === 1) return [words.join(' ')];
  const layouts = words.slice(1).map((_, index) => {
    const first = words.slice(0, index + 1).join(' ');
    return [first, ...breakLines(words.slice(index + 1), count - 1, widthOf)];
  });
  const widest = (lines: string[]) => Math.max(...lines.map(widthOf));
  return layouts.reduce((best, lines) => (widest(lines) < widest(best) ? lines : best));
}
