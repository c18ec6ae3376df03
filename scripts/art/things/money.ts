import {
  band,
  box,
  circle,
  ellipse,
  iso,
  line,
  lying,
  move,
  path,
  place,
  poly,
  rect,
  scale,
  type Art,
} from '../draw.ts';
import { paint } from '../paint.ts';
import { bow } from './gifts.ts';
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

/** A bundle of banknotes tied with a bow. */
export function banknotes(): Art {
  const [w, d, h] = [24, 42, 9];
  const tones = { top: paint.cream, left: paint.butter, right: paint.ochre };
  const edges = [3, 6].flatMap((z) => [
    ...line(`M${iso(-w, 0, z)}L${iso(0, 0, z)}`, 0.8),
    ...line(`M${iso(0, 0, z)}L${iso(0, -d, z)}`, 0.8),
  ]);
  const note = [
    ...rect(3, 3, w - 6, d - 6, 2, { fill: paint.butter, line: 0.8 }),
    ...ellipse(w / 2, d / 2, 5, 7, { fill: paint.cream, line: 0.8 }),
  ];
  const a = -d / 2 - 3;
  return [
    ...box([-w, -d, 0], [w, d, h], tones),
    ...edges,
    ...lying(note, -w, -d, h),
    ...poly([iso(0, a, 0), iso(0, a + 6, 0), iso(0, a + 6, h), iso(0, a, h)], {
      fill: paint.poppy,
    }),
    ...poly([iso(-w, a, h), iso(0, a, h), iso(0, a + 6, h), iso(-w, a + 6, h)], {
      fill: paint.coral,
    }),
    ...move(scale(bow(paint.coral, paint.wine), 0.75), ...iso(-w / 2, -d / 2, h + 1)),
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

/** A till receipt, its centre on the origin. */
export function receipt(): Art {
  return [
    ...path('M-13-22H13V20L8.7 17L4.3 20L0 17L-4.3 20L-8.7 17L-13 20Z', { fill: paint.white }),
    ...circle(0, -14, 4, { fill: paint.coral, line: 0 }),
    ...line('M-8-5H3M-8 0H1M-8 5H3', 1.6, paint.grey400),
    ...line('M7-5H8M7 0H8M7 5H8', 1.6, paint.grey400),
    ...line('M-8 11H8', 2.4, paint.poppy),
  ];
}
