import {
  band,
  box,
  ellipse,
  facingLeft,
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
  type Point,
} from '../draw.ts';
import { paint } from '../paint.ts';
import { thick } from '../thick.ts';
import { emblem } from './mark.ts';

/** A ribbon's bow, its knot on the origin. */
export function bow(color: string, shade: string): Art {
  const loop = [
    ...path('M0 0C-4-9-15-13-17-7C-19-1-8 2 0 0Z', { fill: color }),
    ...path('M-3-1.500C-6-5-12-7.5-13.5-5.500C-15-3-8-1-3-1.500Z', { fill: shade }),
  ];
  const tail = path('M0 0C-3 2-6 5-8 9.500L-4.8 9L-3 11.500C-2 7-1 3.5 1 1Z', { fill: color });
  return [
    ...tail,
    ...scale(tail, -1, 1),
    ...loop,
    ...scale(loop, -1, 1),
    ...ellipse(0, 0, 3, 2.6, { fill: color }),
  ];
}

interface GiftColors {
  top: string;
  left: string;
  right: string;
  ribbon: string;
  ribbonShade: string;
}

export const redGift: GiftColors = {
  top: paint.coral,
  left: paint.poppy,
  right: paint.wine,
  ribbon: paint.butter,
  ribbonShade: paint.ochre,
};

/** The bought card without its bow. */
export const cardFace = (): Art => [
  ...rect(-32, -20.5, 64, 41, 5, { fill: paint.sun }),
  ...path('M-32 14C0 12 18 0 32-16V15.5a5 5 0 0 1-5 5H-27a5 5 0 0 1-5-5Z', {
    fill: paint.butter,
    line: 0,
  }),
  ...rect(-4, -20.5, 8, 41, 0, { fill: paint.poppy }),
  ...place(emblem({ fill: paint.poppy, line: 0 }), 23.5, -12, 4.8),
  ...rect(11, 10, 16, 4, 2, { fill: paint.white, line: 0 }),
  ...rect(-32, -20.5, 64, 41, 5, {}),
];

const cardBow = scale(bow(paint.coral, paint.wine), 0.85);

/** A bought gift card, its centre on the origin, 64 by 41. */
export const boughtCard = (): Art => [...cardFace(), ...cardBow];

/** The same card lying on the ground, its centre on the origin, 92 by 56. */
export const lyingCard = (): Art => [
  ...thick(lying(cardFace()), 0, 3, paint.ochre),
  ...move(cardBow, 0, -3),
];

/** A gift box; its nearest lower corner is the origin. */
export function giftBox(colors: GiftColors = redGift, side = 30, height = 19): Art {
  const { ribbon, ribbonShade, ...tones } = colors;
  const [w, lid, over] = [side, 7, 1.8];
  const z = height;
  const wide = 6;
  const a = -w / 2 - wide / 2;
  const top = z + lid;
  const full = w + 2 * over;
  const strip = (points: Point[], fill: string) => poly(points, { fill });
  return [
    ...box([-w, -w, 0], [w, w, height], tones),
    ...strip([iso(a, 0, 0), iso(a + wide, 0, 0), iso(a + wide, 0, z), iso(a, 0, z)], ribbon),
    ...strip([iso(0, a, 0), iso(0, a + wide, 0), iso(0, a + wide, z), iso(0, a, z)], ribbonShade),
    ...box([-w - over, -w - over, z], [full, full, lid], tones),
    ...strip(
      [iso(a, over, z), iso(a + wide, over, z), iso(a + wide, over, top), iso(a, over, top)],
      ribbon,
    ),
    ...strip(
      [iso(over, a, z), iso(over, a + wide, z), iso(over, a + wide, top), iso(over, a, top)],
      ribbonShade,
    ),
    ...strip(
      [
        iso(a, -w - over, top),
        iso(a + wide, -w - over, top),
        iso(a + wide, over, top),
        iso(a, over, top),
      ],
      ribbon,
    ),
    ...strip(
      [
        iso(-w - over, a, top),
        iso(over, a, top),
        iso(over, a + wide, top),
        iso(-w - over, a + wide, top),
      ],
      ribbon,
    ),
    ...move(bow(ribbon, ribbonShade), ...iso(-w / 2, -w / 2, top + 1)),
  ];
}

/** A shopping bag with handles; its nearest lower corner is the origin. */
export function shoppingBag(tones = { top: paint.wine, left: paint.sun, right: paint.ochre }): Art {
  const [w, d, h] = [30, 16, 36];
  const handle = (x: number, y: number) =>
    band(
      `M${iso(x - 9, y, h)}C${iso(x - 9, y, h + 14)} ${iso(x + 9, y, h + 14)} ${iso(x + 9, y, h)}`,
      1.6,
      paint.cream,
    );
  return [
    ...handle(-w / 2, -d),
    ...box([-w, -d, 0], [w, d, h], tones),
    ...line(`M${iso(0, -d / 2, 0)}L${iso(0, -d / 2, h)}`, 0.8),
    ...handle(-w / 2, 0),
    ...facingLeft(place(emblem({ fill: paint.poppy }), 0, 0, 7), -w / 2, 0, h / 2 - 1),
  ];
}

/** A balloon whose string ends on the origin. */
export function balloon(color: string, shine: string): Art {
  return [
    ...line('M0 0C-3-8 4-14 0-24', 1),
    ...path('M-2.5-22.500L0-26L2.5-22.500Z', { fill: color }),
    ...path('M0-25C-8-28-13-35-13-42a13 13 0 0 1 26 0C13-35 8-28 0-25Z', { fill: color }),
    ...path('M-8.5-42C-8.5-46-6-49-2.5-50', { ink: shine, line: 3 }),
  ];
}

/** A cardboard box, open and empty; its nearest lower corner is the origin. */
export function openBox(): Art {
  const [w, h] = [26, 20];
  const wall = (points: Point[], fill: string) => poly(points, { fill });
  return [
    ...wall([iso(-w, -w, h), iso(0, -w, h), iso(0, 0, h), iso(-w, 0, h)], paint.wine),
    ...wall([iso(-w, -w, h), iso(0, -w, h), iso(0, -w, 8), iso(-w, -w, 8)], paint.ochre),
    ...wall([iso(-w, 0, 0), iso(0, 0, 0), iso(0, 0, h), iso(-w, 0, h)], paint.peach),
    ...wall([iso(0, 0, 0), iso(0, -w, 0), iso(0, -w, h), iso(0, 0, h)], paint.ochre),
    ...wall([iso(-w, 0, h), iso(0, 0, h), iso(1, 10, 15), iso(-25, 10, 15)], paint.butter),
    ...wall([iso(0, 0, h), iso(0, -w, h), iso(10, -25, 15), iso(10, 1, 15)], paint.sun),
  ];
}
