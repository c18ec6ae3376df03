import { join } from 'node:path';

import { openFont } from '../../../scripts/art/font.ts';

export type FontName =
  | 'Anton'
  | 'BagelFatOne'
  | 'BricolageGrotesque-ExtraBold'
  | 'DMSerifDisplay-Italic'
  | 'Fraunces-Black'
  | 'PoiretOne'
  | 'Shrikhand'
  | 'Silkscreen'
  | 'Syne-ExtraBold'
  | 'Unbounded-ExtraBold';

const fileOf = (name: FontName) => {
  const folder = name.startsWith('Bricolage') ? '../../../src/assets/fonts' : 'fonts';
  return join(import.meta.dirname, folder, `${name}.ttf`);
};

/** A line of text as an SVG path at font size 100, and its width in ems. */
export function setLine(text: string, name: FontName): { width: number; path: string } {
  const font = openFont(fileOf(name));
  const unit = 100 / font.unitsPerEm;
  let [x, previous, path] = [0, 0, ''];
  for (const character of text) {
    const glyph = font.glyphOf(character);
    x += font.kerningOf(previous, glyph) * unit;
    path += movePath(font.outlineOf(glyph), unit, x);
    x += font.advanceOf(glyph) * unit;
    previous = glyph;
  }
  return { width: x / 100, path };
}

/** Scales a path, flips it and moves it to the right. Its data contains only pairs of numbers. */
const movePath = (outline: string, unit: number, left: number) =>
  outline.replace(
    /(-?[\d.]+) (-?[\d.]+)/g,
    (_, x, y) => `${(Number(x) * unit + left).toFixed(1)} ${(-Number(y) * unit).toFixed(1)}`,
  );
