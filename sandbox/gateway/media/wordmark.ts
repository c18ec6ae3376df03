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
  const { lines, size } = layouts.reduce((best, one) => (one.size > best.size * 1.05 ? one : best));
  // Capitals are about 0.7 em high: that much of the first line is above its baseline.
  const height = (0.7 + (lines.length - 1) * leading) * size;
  const y = box.y + (box.height - height) / 2 + 0.7 * size;
  return words(lines.join('\n'), { font, size, colour, x: box.x, y, align: 'left', leading });
}

/** Breaks words into `count` lines so that the widest is as narrow as possible. */
function breakLines(all: string[], count: number, widthOf: (line: string) => number): string[] {
  if (count === 1 || all.length === 1) return [all.join(' ')];
  const choices = all.slice(1).map((_, index) => {
    const first = all.slice(0, index + 1).join(' ');
    return [first, ...breakLines(all.slice(index + 1), count - 1, widthOf)];
  });
  const widest = (lines: string[]) => Math.max(...lines.map(widthOf));
  return choices.reduce((best, one) => (widest(one) < widest(best) ? one : best));
}
