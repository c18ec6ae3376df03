import { band, circle, ellipse, move, path, place, rect, type Art } from '../draw.ts';
import { paint } from '../paint.ts';
import { emblem } from './mark.ts';
import { thick } from '../thick.ts';

/** A payment or gift card, flat, its centre on the origin. */
export function card(color: string, stripe: string, width = 46): Art {
  const height = width * 0.63;
  const [x, y] = [-width / 2, -height / 2];
  return [
    ...rect(x, y, width, height, width * 0.08, { fill: color }),
    ...rect(x + width * 0.1, y + height * 0.62, width * 0.34, height * 0.1, 1, {
      fill: stripe,
      line: 0,
    }),
    ...rect(x + width * 0.1, y + height * 0.78, width * 0.2, height * 0.08, 1, {
      fill: stripe,
      line: 0,
    }),
    ...place(emblem({ fill: stripe, line: 0 }), x + width * 0.82, y + height * 0.28, width * 0.09),
  ];
}

/** A price tag, its centre on the origin, its string to the top; `lean` turns the sign on it. */
export function percentTag(lean = 0): Art {
  const percent = [
    ...circle(-6.5, -8.5, 4.8, { fill: paint.cream }),
    ...circle(6.5, 8.5, 4.8, { fill: paint.cream }),
    ...band('M8-10L-8 10', 3.2, paint.cream),
  ];
  const tag = path(
    'M-17-12C-17-14-16.5-15.5-15-17L-4-28C-1.7-30.3 1.7-30.3 4-28L15-17C16.5-15.5 17-14 17-12V21' +
      'a6 6 0 0 1-6 6H-11a6 6 0 0 1-6-6Z',
    { fill: paint.poppy },
  );
  const face = [
    ...path('M-13-11.500C-13-13-12.5-14-11.5-15L-2.5-24', { ink: paint.coral, line: 3 }),
    ...circle(0, -19, 3.2, { fill: paint.wine }),
    ...place(percent, 0, 5.5, 1, lean),
    ...band('M0-19C-2-30 4-36 13-33S20-42 14-45', 1, paint.butter),
  ];
  return [...thick(tag, 6, 3.5, paint.wine), ...face];
}

/** A round flat coin lying at the origin. */
export function coin(color: string = paint.butter, side: string = paint.ochre, r = 10): Art {
  const [rx, ry, h] = [r, r * 0.58, r * 0.32];
  return [
    ...path(`M${-rx} 0V${h}A${rx} ${ry} 0 0 0 ${rx} ${h}V0Z`, { fill: side }),
    ...ellipse(0, 0, rx, ry, { fill: color }),
    ...ellipse(0, 0, rx * 0.68, ry * 0.68, { line: 0.8 }),
  ];
}

export function coinStack(count: number, r = 10): Art {
  return Array.from({ length: count }, (_, index) =>
    move(coin(undefined, undefined, r), 0, -index * r * 0.34),
  ).flat();
}

/** An arrow pointing down, its tip on the origin. */
export function arrowDown(): Art {
  const arrow = path(
    'M-7-44a2 2 0 0 1 2-2H5a2 2 0 0 1 2 2V-21H14.500C17-21 18-18.5 16.3-16.800L1.8-1.500C.8-.5-.8-.5-1.8-1.500L-16.3-16.800C-18-18.5-17-21-14.5-21H-7Z',
    { fill: paint.sun },
  );
  return thick(arrow, 6, 3, paint.ochre);
}
