import type { Art, Curve, Point, Shape } from './draw.ts';

export interface Page {
  width: number;
  height: number;
  /** Width of one line of the pen, in the page's units. */
  pen: number;
  /** Decimals kept in coordinates. */
  decimals?: number;
  /** Markup drawn before the picture, such as soft light. */
  under?: string;
}

/** Writes a picture as SVG markup: plain paths, so that every renderer draws it alike. */
export function markup(art: Art, { width, height, pen, decimals = 1, under = '' }: Page): string {
  const body = art.map((shape) => element(shape, pen, decimals)).join('');
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width} ${height}" fill="none">${under}${body}</svg>`
  );
}

function element({ curves, fill, stroke, opacity, evenOdd }: Shape, pen: number, decimals: number) {
  const attributes = [`d="${curves.map((curve) => data(curve, decimals)).join('')}"`];
  if (fill) attributes.push(`fill="${fill}"`);
  if (evenOdd) attributes.push('fill-rule="evenodd"');
  if (stroke) {
    const width = round(stroke.width + stroke.outline * pen, 2);
    attributes.push(`stroke="${stroke.color}" stroke-width="${width}"`);
    attributes.push('stroke-linecap="round" stroke-linejoin="round"');
  }
  if (opacity !== undefined && opacity < 1) attributes.push(`opacity="${round(opacity, 2)}"`);
  return `<path ${attributes.join(' ')}/>`;
}

export const round = (value: number, decimals: number) => Number(value.toFixed(decimals));

function data({ closed, points }: Curve, decimals: number): string {
  const [first, ...rest] = points;
  if (!first) return '';
  const write = (...list: Point[]) =>
    list
      .flat()
      .map((value) => String(round(value, decimals)))
      .reduce(
        (all, next) => (all === '' || next.startsWith('-') ? all + next : `${all} ${next}`),
        '',
      );
  let previous = first;
  let text = `M${write(first.at)}`;
  for (const point of closed ? [...rest, first] : rest) {
    const straight = isSamePoint(previous.out, previous.at) && isSamePoint(point.in, point.at);
    if (!straight) text += `C${write(previous.out, point.in, point.at)}`;
    else if (point !== first) text += `L${write(point.at)}`;
    previous = point;
  }
  return closed ? `${text}Z` : text;
}

const isSamePoint = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]) < 0.001;
