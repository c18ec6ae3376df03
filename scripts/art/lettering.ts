/** Writes texts as shapes, so that pictures and films need no font where they are shown. */
import { join } from 'node:path';

import { move, path, type Art, type Point, type Style } from './draw.ts';
import { openFont } from './font.ts';

const fonts = join(import.meta.dirname, '../../src/assets/fonts');

export type FontName =
  'BricolageGrotesque-ExtraBold' | 'BricolageGrotesque-Bold' | 'Inter-SemiBold';

export interface Lettering extends Style {
  size: number;
  font?: FontName;
  align?: 'left' | 'center';
  /** Line height as a multiple of the size. */
  leading?: number;
}

/** Lines of text; the first baseline starts on (or is centred on) the origin. */
export function lettering(text: string, options: Lettering): Art {
  const {
    size,
    font: name = 'BricolageGrotesque-ExtraBold',
    align = 'left',
    leading = 1.08,
  } = options;
  const font = openFont(join(fonts, `${name}.ttf`));
  const unit = size / font.unitsPerEm;
  return text.split('\n').flatMap((words, row) => {
    const glyphs = [...words].map(font.glyphOf);
    const width = glyphs.reduce((sum, glyph) => sum + font.advanceOf(glyph), 0) * unit;
    let x = align === 'center' ? -width / 2 : 0;
    return glyphs.flatMap((glyph) => {
      const outline = font.outlineOf(glyph);
      const at = x;
      x += font.advanceOf(glyph) * unit;
      if (!outline) return [];
      const letter = path(outline, { line: 0, ...options });
      return move(scaleLetter(letter, unit), at, row * size * leading);
    });
  });
}

const scaleLetter = (art: Art, unit: number): Art =>
  art.map((shape) => ({
    ...shape,
    curves: shape.curves.map(({ closed, points }) => {
      const flip = ([x, y]: Point): Point => [x * unit, -y * unit];
      return {
        closed,
        points: points.map((p) => ({ at: flip(p.at), in: flip(p.in), out: flip(p.out) })),
      };
    }),
  }));
