// Helpers that write SVG markup, in units of a picture that is 200 wide and 100 high.
import { setLine, type FontName } from './lettering.ts';

export const fill = (colour: string, d: string) => `<path fill="${colour}" d="${d}"/>`;

export const line = (colour: string, width: number, d: string) =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`;

export const stitches = (colour: string, width: number, d: string, length = 3) =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${length} ${length * 0.7}" d="${d}"/>`;

export const dot = (colour: string, x: number, y: number, r: number) =>
  `<circle fill="${colour}" cx="${round(x)}" cy="${round(y)}" r="${round(r)}"/>`;

export const ring = (colour: string, width: number, x: number, y: number, r: number) =>
  `<circle fill="none" stroke="${colour}" stroke-width="${width}" cx="${round(x)}" cy="${round(y)}" r="${round(r)}"/>`;

export const oval = (colour: string, x: number, y: number, rx: number, ry: number) =>
  `<ellipse fill="${colour}" cx="${round(x)}" cy="${round(y)}" rx="${rx}" ry="${ry}"/>`;

export const box = (colour: string, x: number, y: number, width: number, height: number, r = 0) =>
  `<rect fill="${colour}" x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${r}"/>`;

/** Scales and rotates a drawing around the origin, then moves it. */
export const put = (content: string, x: number, y: number, size = 1, turn = 0) =>
  `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${size})">${content}</g>`;

export const mirror = (content: string, x = 100) =>
  `${content}<g transform="matrix(-1 0 0 1 ${2 * x} 0)">${content}</g>`;

/** Repeats a drawing; `draw` receives the index, from 0. */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Repeats a drawing in a circle around the origin, clockwise from the top. */
export const around = (count: number, content: string) =>
  times(count, (index) => `<g transform="rotate(${round((index * 360) / count)})">${content}</g>`);

/** A star with its points at the radius `r`, and the corners between them at `inner`. */
export const star = (colour: string, points: number, r: number, inner: number) =>
  fill(
    colour,
    `M${Array.from({ length: points * 2 }, (_, index) => {
      const angle = (index * Math.PI) / points;
      const reach = index % 2 ? inner : r;
      return `${round(Math.sin(angle) * reach)} ${round(-Math.cos(angle) * reach)}`;
    }).join('L')}Z`,
  );

type Words = {
  font: FontName;
  size: number;
  colour: string;
  x: number;
  /** The first baseline. */
  y: number;
  align?: 'left' | 'center';
  leading?: number;
};

/** Lines of text as paths, because a picture can't rely on the device's fonts. */
export const words = (text: string, { font, size, colour, x, y, ...more }: Words) => {
  const { align = 'center', leading = 1 } = more;
  return text
    .split('\n')
    .map((line, index) => {
      const { width, path } = setLine(line, font);
      const left = align === 'center' ? x - (width * size) / 2 : x;
      const top = y + index * size * leading;
      return `<path fill="${colour}" transform="translate(${round(left)} ${round(top)}) scale(${round(size / 100, 4)})" d="${path}"/>`;
    })
    .join('');
};

export const round = (value: number, decimals = 2) => Number(value.toFixed(decimals));
