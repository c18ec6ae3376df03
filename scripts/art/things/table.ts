import { band, ellipse, line, path, place, rect, type Art } from '../draw.ts';
import { paint } from '../paint.ts';
import { emblem } from './mark.ts';

/** A bowl of noodles with chopsticks, standing on the origin. */
export function noodleBowl(): Art {
  const noodle = (d: string) => band(d, 2.6, paint.butter, 1);
  return [
    ...band('M6-38L36-58', 1.8, paint.ochre),
    ...band('M11-36L42-52', 1.8, paint.ochre),
    ...ellipse(0, -31, 33, 11, { fill: paint.wine }),
    ...ellipse(0, -30, 29, 8.5, { fill: paint.peach }),
    ...noodle('M-24-30c4-8 12-8 14-2s10 6 12-1s10-8 13-2'),
    ...noodle('M-18-27c6-5 11-3 13 1s9 3 11-2s9-4 13 0'),
    ...ellipse(-13, -33, 7.5, 4.5, { fill: paint.white }),
    ...ellipse(-13, -33, 3.6, 2.3, { fill: paint.sun }),
    ...path('M-33-31C-33-10-20 0-9 0H9C20 0 33-10 33-31C30-25 16-20 0-20S-30-25-33-31Z', {
      fill: paint.poppy,
    }),
    ...path('M33-31C33-10 20 0 9 0H2C15-1 24-10 27-25C30-27 32-29 33-31Z', {
      fill: paint.wine,
      line: 0,
    }),
    ...path('M-33-31C-33-10-20 0-9 0H9C20 0 33-10 33-31C30-25 16-20 0-20S-30-25-33-31Z', {}),
    ...ellipse(0, 0, 10, 1.8, { fill: paint.wine }),
  ];
}

/** A paper bag with a baguette looking out, standing on the origin. */
export function bakeryBag(): Art {
  const bread = [
    ...path('M-5 0V-24C-5-32 5-32 5-24V0Z', { fill: paint.peach }),
    ...line('M-2.5-21L3-24M-3-14L3-17M-3-7L3-10', 1.2, paint.butter),
  ];
  return [
    ...place(bread, -4, -18, 1, -10),
    ...place(bread, 5, -18, 0.9, 9),
    ...path(
      'M-13-26L-9.8-29L-6.5-26L-3.2-29L0-26L3.2-29L6.5-26L9.8-29L13-26V-2a2 2 0 0 1-2 2H-11a2 2 0 0 1-2-2Z',
      {
        fill: paint.cream,
      },
    ),
    ...path('M7-27L9.8-29L13-26V-2a2 2 0 0 1-2 2H7Z', { fill: paint.butter, line: 0 }),
    ...path(
      'M-13-26L-9.8-29L-6.5-26L-3.2-29L0-26L3.2-29L6.5-26L9.8-29L13-26V-2a2 2 0 0 1-2 2H-11a2 2 0 0 1-2-2Z',
      {},
    ),
    ...place(emblem({ fill: paint.poppy, line: 0 }), -2, -12, 4.5),
  ];
}

/** A cup with a straw, standing on the origin. */
export function drink(): Art {
  return [
    ...band('M2-24L6-38L13-40', 1.8, paint.poppy),
    ...path('M-11-25H11L8.5-1.500a1.7 1.7 0 0 1-1.7 1.500H-6.800a1.7 1.7 0 0 1-1.7-1.500Z', {
      fill: paint.sun,
    }),
    ...path('M5-25H11L8.5-1.500a1.7 1.7 0 0 1-1.7 1.500H3Z', { fill: paint.ochre, line: 0 }),
    ...path('M-11-25H11L8.5-1.500a1.7 1.7 0 0 1-1.7 1.500H-6.800a1.7 1.7 0 0 1-1.7-1.500Z', {}),
    ...rect(-12.5, -28, 25, 4, 2, { fill: paint.white }),
  ];
}
