import { band, circle, line, merge, path, rect, type Art } from '../draw.ts';
import { paint } from '../paint.ts';

/** A round bird flying right, its centre on the origin, 46 by 38; the wing is up, level or down. */
export function bird(wing: 'up' | 'level' | 'down'): Art {
  const wings = {
    up: 'M-9 1C-22-4-24-16-17-19C-9-19 1-10 2 0C0 4-6 4-9 1Z',
    level: 'M2-2C-6-8-20-8-25-2C-22 6-8 9 1 5C4 3 4 0 2-2Z',
    down: 'M-9 0C-22 5-24 17-17 20C-9 20 1 11 2 1C0-3-6-3-9 0Z',
  };
  return [
    ...path('M14-4L27 1L14 6Z', { fill: paint.orange500 }),
    ...merge(
      [...circle(0, 0, 17, {}), ...path('M-12-8L-22-11L-18 0Z', { fill: paint.poppy })],
      paint.poppy,
    ),
    ...path('M-8 14.500A17 17 0 0 0 16 5C10 10 0 12-8 14.500Z', { fill: paint.wine, line: 0 }),
    ...circle(8, -5, 5.5, { fill: paint.white }),
    ...circle(9.5, -4.5, 2.2, { fill: paint.grey900, line: 0 }),
    ...path(wings[wing], { fill: paint.coral }),
  ];
}

/** A chimney that comes up from below, 80 by 400. */
export function chimney(): Art {
  const rows = Array.from({ length: 12 }, (_, row) => {
    const y = 60 + row * 30;
    const shift = row % 2 === 0 ? 0 : 16;
    return line(
      `M9 ${y}H71M${24 + shift} ${y}V${y + 30}M${56 - shift} ${y}V${y + 30}`,
      0.8,
      paint.wine,
    );
  }).flat();
  return [
    ...rect(8, 26, 64, 380, 0, { fill: paint.coral }),
    ...rect(56, 26, 16, 380, 0, { fill: paint.poppy, line: 0 }),
    ...rows,
    ...rect(8, 26, 64, 380, 0, {}),
    ...rect(2, 2, 76, 30, 6, { fill: paint.cream }),
  ];
}

export const pauseSign = (): Art => [
  ...circle(25, 25, 23, { fill: paint.white }),
  ...band('M19 17V33M31 17V33', 5, paint.poppy, 0),
];

export const playSign = (): Art => [
  ...circle(25, 25, 23, { fill: paint.white }),
  ...path('M20 15.500L35 25L20 34.500Z', { fill: paint.poppy }),
];
