/** Writes SVG markup; whole pictures are 200 by 100, and everything is in their units. */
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

/** Moves what was drawn around the origin to its place. */
export const put = (content: string, x: number, y: number, size = 1, turn = 0) =>
  `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${size})">${content}</g>`;

export const mirror = (content: string, x = 100) =>
  `${content}<g transform="matrix(-1 0 0 1 ${2 * x} 0)">${content}</g>`;

/** What `draw` gives for each number from 0. */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Around the origin, the first at the top. */
export const around = (count: number, content: string) =>
  times(count, (index) => `<g transform="rotate(${round((index * 360) / count)})">${content}</g>`);

/** A star whose points reach `r` and whose corners lie at `inner`. */
export const star = (colour: string, points: number, r: number, inner: number) =>
  fill(
    colour,
    `M${Array.from({ length: points * 2 }, (_, index) => {
      const angle = (index * Math.PI) / points;
      const reach = index % 2 ? inner : r;
      return `${round(Math.sin(angle) * reach)} ${round(-Math.cos(angle) * reach)}`;
    }).join('L')}Z`,
  );

export type Words = {
  font: FontName;
  size: number;
  colour: string;
  x: number;
  /** Of the first baseline. */
  y: number;
  align?: 'left' | 'center';
  leading?: number;
};

/** Lines of real type, drawn as shapes: a picture cannot count on the fonts of the device. */
export const words = (text: string, { font, size, colour, x, y, ...more }: Words) => {
  const { align = 'center', leading = 1 } = more;
  return text
    .split('\n')
    .map((one, index) => {
      const { width, path } = setLine(one, font);
      const left = align === 'center' ? x - (width * size) / 2 : x;
      const top = y + index * size * leading;
      return `<path fill="${colour}" transform="translate(${round(left)} ${round(top)}) scale(${round(size / 100, 4)})" d="${path}"/>`;
    })
    .join('');
};

export const round = (value: number, decimals = 2) => Number(value.toFixed(decimals));
