import { band, circle, line, path, place, rect, type Art } from '../draw.ts';
import { paint } from '../paint.ts';
import { emblem } from './mark.ts';
import { thick } from '../thick.ts';

/** A phone seen from the front, its centre on the origin, 40 by 80; the screen shows `screen`. */
export function phone(screen: Art = [], glass: string = paint.white): Art {
  return [
    ...thick(rect(-20, -40, 40, 80, 7, { fill: paint.grey800 }), 3, 1.5, paint.black),
    ...rect(-17.5, -37.5, 35, 75, 5, { fill: glass, line: 0.6 }),
    ...screen,
    ...rect(-5, -35.5, 10, 2.6, 1.3, { fill: paint.grey800, line: 0 }),
  ];
}

/** The app's home as a phone shows it: a balance, a card and two tiles. */
export function appScreen(): Art {
  return [
    ...rect(-14, -29, 14, 2.4, 1.2, { fill: paint.grey300, line: 0 }),
    ...rect(-14, -24, 21, 4.6, 2.3, { fill: paint.grey800, line: 0 }),
    ...rect(-14, -15, 28, 17, 3, { fill: paint.poppy, line: 0.6 }),
    ...place(emblem({ fill: paint.cream, line: 0 }), 8.5, -9, 3),
    ...rect(-11, -3, 11, 2, 1, { fill: paint.cream, line: 0 }),
    ...rect(-14, 6, 13, 13, 3, { fill: paint.sunflower200, line: 0.6 }),
    ...rect(1, 6, 13, 13, 3, { fill: paint.blue200, line: 0.6 }),
    ...rect(-14, 23, 28, 8, 4, { fill: paint.grey200, line: 0 }),
  ];
}

/** A payment terminal, its centre on the origin, 34 by 52; `entered` of four digits are typed. */
export function terminal(entered: number | 'none' = 0): Art {
  const keys = [0, 1].flatMap((row) =>
    [-1, 0, 1].flatMap((column) =>
      rect(column * 8.7 - 3.3, 0.5 + row * 8, 6.6, 5.6, 1.8, { fill: paint.white, line: 0.8 }),
    ),
  );
  const places = entered === 'none' ? [] : [0, 1, 2, 3];
  const digits = places.flatMap((index) =>
    circle(-7.5 + index * 5, -13, 1.5, {
      fill: Number(entered) > index ? paint.grey800 : paint.blue200,
      line: 0.6,
    }),
  );
  return [
    ...thick(rect(-17, -26, 34, 52, 6, { fill: paint.blue500 }), 3, 2, paint.blue800),
    ...rect(-12.5, -21, 25, 16, 2.5, { fill: paint.blue200 }),
    ...digits,
    ...keys,
    ...rect(-12, 17.5, 15.3, 4.4, 2.2, { fill: paint.blue800, line: 0 }),
    ...rect(5.4, 17.5, 6.6, 4.4, 2.2, { fill: paint.mint500, line: 0 }),
  ];
}

/** A padlock, its body's centre on the origin; open or shut. */
export function padlock(open = false): Art {
  const lift = open ? -9 : 0;
  return [
    ...band(`M-12-10V${-23 + lift}a12 12 0 0 1 24 0V${open ? -22 : -10}`, 5, paint.grey300),
    ...thick(rect(-22, -13, 44, 36, 8, { fill: paint.sun }), 4, 2.5, paint.ochre),
    ...circle(0, 2, 4.5, { fill: paint.grey800 }),
    ...path('M-2 4H2L3.5 13H-3.500Z', { fill: paint.grey800 }),
    ...path('M-17 9V0C-17-5-15-8-10-8', { ink: paint.butter, line: 2.4 }),
  ];
}

/** A cash machine standing on the origin, 74 by 96. */
export function cashMachine(): Art {
  return [
    ...thick(rect(-37, -96, 74, 96, 6, { fill: paint.grey100 }), 6, 3, paint.grey300),
    ...path('M-37-90a6 6 0 0 1 6-6H31a6 6 0 0 1 6 6V-80H-37Z', { fill: paint.purple500 }),
    ...place(emblem({ fill: paint.white, line: 0 }), -27, -88, 4),
    ...rect(-18, -90, 30, 4, 2, { fill: paint.purple300, line: 0 }),
    ...rect(-29, -73, 40, 27, 3, { fill: paint.blue200 }),
    ...rect(17, -73, 14, 4.5, 2, { fill: paint.grey800 }),
    ...rect(-29, -39, 26, 25, 3, { fill: paint.white }),
    ...[0, 1, 2].flatMap((row) =>
      [0, 1, 2].flatMap((column) =>
        rect(-26 + column * 7, -36 + row * 6.5, 5.5, 4.5, 1, { fill: paint.grey300, line: 0.5 }),
      ),
    ),
    ...rect(5, -34, 26, 6, 3, { fill: paint.grey800 }),
    ...line('M9-22H27M9-17H21', 1, paint.grey400),
  ];
}

/** Waves of a contactless card, opening upwards from the origin. */
export const waves = (count = 3, color: string = paint.poppy): Art[] =>
  Array.from({ length: count }, (_, index) => {
    const r = 6 + index * 6;
    return band(
      `M${-r * 0.75} ${-r * 0.66}A${r} ${r} 0 0 1 ${r * 0.75} ${-r * 0.66}`,
      2.4,
      color,
      0,
    );
  });
