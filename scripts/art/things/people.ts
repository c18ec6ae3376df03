import {
  band,
  circle,
  ellipse,
  line,
  merge,
  path,
  rect,
  turn,
  type Art,
  type Point,
} from '../draw.ts';
import { paint } from '../paint.ts';

export interface Look {
  skin: string;
  hair: string;
  hairstyle: 'short' | 'long' | 'bun';
  top: string;
  topShade: string;
  legs: string;
  shoes: string;
}

export const alex: Look = {
  skin: '#C98556',
  hair: paint.grey900,
  hairstyle: 'short',
  top: paint.sun,
  topShade: paint.ochre,
  legs: paint.indigo700,
  shoes: paint.white,
};

export const lea: Look = {
  skin: '#F4C09A',
  hair: paint.wine,
  hairstyle: 'long',
  top: paint.poppy,
  topShade: paint.wine,
  legs: paint.indigo700,
  shoes: paint.white,
};

export const sam: Look = {
  skin: '#8F5A3A',
  hair: paint.grey900,
  hairstyle: 'bun',
  top: paint.mint500,
  topShade: '#1F7C69',
  legs: paint.cream,
  shoes: paint.poppy,
};

/** An arm in its sleeve; `bend` moves the elbow off the straight line. */
export function arm(shoulder: Point, hand: Point, bend: number, { top, skin }: Look): Art {
  const [dx, dy] = [hand[0] - shoulder[0], hand[1] - shoulder[1]];
  const length = Math.hypot(dx, dy);
  const elbow: Point = [
    (shoulder[0] + hand[0]) / 2 - (dy / length) * bend * 2,
    (shoulder[1] + hand[1]) / 2 + (dx / length) * bend * 2,
  ];
  const [fx, fy] = [hand[0] - elbow[0], hand[1] - elbow[1]];
  const reach = 5.4 / Math.hypot(fx, fy);
  const cuff: Point = [hand[0] - fx * reach, hand[1] - fy * reach];
  return [
    ...circle(hand[0], hand[1], 4.4, { fill: skin }),
    ...band(`M${shoulder}Q${elbow} ${cuff}`, 8, top),
  ];
}

/** A head in two layers, so that hair can fall behind the shoulders; `aside` turns the face. */
export function head({ skin, hair, hairstyle }: Look, aside = 0): { behind: Art; front: Art } {
  const behind = {
    short: [],
    long: path(
      'M-14-84C-15-101 15-101 15-84C15-74 18-66 15-60C8-57-8-57-14-60C-18-66-14-74-14-84Z',
      {
        fill: hair,
      },
    ),
    bun: circle(5, -101, 6.5, { fill: hair }),
  }[hairstyle];
  const fringe = {
    short:
      'M-12.4-82C-16-97-6-99.500 1-99C10-99.500 15-92 12.400-82C11-86 10-89 7-91C1-88-6-89-9-91C-11-89-12-86-12.4-82Z',
    long: 'M-12.5-80C-16-97-6-98.500 1-98.500C10-98.500 15-92 12.500-80C12-87 9-91 3-93C-1-88-8-85-12.5-80Z',
    bun: 'M-12.4-83C-14-96-6-98 0-98S14-96 12.400-83C9-88 5-90 0-90S-9-88-12.4-83Z',
  }[hairstyle];
  const ears = hairstyle === 'long' ? [] : [-12, 12].filter((x) => x * aside <= 0);
  const eye = (x: number) => circle(x + aside, -81, 1.1, { fill: paint.grey900, line: 0 });
  return {
    behind,
    front: [
      ...ears.flatMap((x) => circle(x + aside * 0.6, -80, 2.6, { fill: skin })),
      ...ellipse(0, -82, 12, 12.5, { fill: skin }),
      ...eye(-4.2),
      ...eye(4.2),
      ...line(`M${aside - 2.6}-76.500Q${aside}-74.200 ${aside + 2.6}-76.500`),
      ...path(fringe, { fill: hair }),
    ],
  };
}

export function torso({ skin, top, topShade }: Look): Art {
  const outline =
    'M-7-70H7C13-70 15.5-66 15.500-60L14.5-38C14.5-35.500 13-34 10.500-34H-10.500C-13-34-14.5-35.5-14.5-38L-15.5-60C-15.5-66-13-70-7-70Z';
  return [
    ...rect(-4, -74, 8, 6, 0, { fill: skin }),
    ...path(outline, { fill: top }),
    ...path(
      'M9.5-69.500C14-68.5 15.5-65 15.500-60L14.5-38C14.5-35.500 13-34 10.500-34H6C9.5-45 11-58 9.5-69.500Z',
      { fill: topShade, line: 0 },
    ),
    ...path(outline, {}),
    ...path('M-5.5-70.500C-5.5-64.5 5.5-64.5 5.500-70.500Z', { fill: skin }),
  ];
}

const legs = (look: Look): Art => [
  ...[-1, 1].flatMap((side) =>
    path(
      `M${side * 14.5} 0H${side * 2}V-2.500C${side * 2}-5 ${side * 4}-7 ${side * 8}-7C${side * 12}-7 ${side * 15.5}-5 ${side * 15.5}-1Z`,
      { fill: look.shoes },
    ),
  ),
  ...path('M-12.5-40H12.500L12-5.500H2.500L.8-26H-.800L-2.5-5.500H-12Z', { fill: look.legs }),
];

/** One leg on its way to the right, hanging from the hip, which is the origin; 38 long. */
export const leg = ({ legs: color, shoes }: Look): Art => [
  ...path('M-5 38V34C-5 31-2 30.5 1 30.500C6 31 10 33 10 37a1 1 0 0 1-1 1Z', { fill: shoes }),
  ...path('M-6-3H6L4.5 32.500H-4.500Z', { fill: color }),
];

export interface Pose {
  /** Where the hands are; a standing person is 108 high, feet on the origin. */
  left: Point;
  right: Point;
  /** How far the elbows stand off. */
  bend?: readonly [left: number, right: number];
}

export function person(look: Look, { left, right, bend = [3, 3] }: Pose): Art {
  const { behind, front } = head(look);
  const arms = [
    { hand: left, art: arm([-10, -64], left, bend[0], look) },
    { hand: right, art: arm([10, -64], right, -bend[1], look) },
  ];
  /** Hands in front of the body are drawn over it. */
  const isInFront = ({ hand }: { hand: Point }) => Math.abs(hand[0]) < 12;
  return [
    ...behind,
    ...arms.filter((limb) => !isInFront(limb)).flatMap(({ art }) => art),
    ...legs(look),
    ...torso(look),
    ...front,
    ...arms.filter(isInFront).flatMap(({ art }) => art),
  ];
}

/** A raised open hand in its sleeve, the wrist on the origin, 46 high. */
export function openHand({ skin, top, topShade }: Look): Art {
  const finger = (d: string) => band(d, 6.4, skin);
  const hand = merge(
    [
      ...rect(-11, -23, 22, 21, 8, { fill: skin }),
      ...finger('M-7-17L-11-32'),
      ...finger('M-2.4-18L-4-38'),
      ...finger('M2.4-18L4-38'),
      ...finger('M7-17L11.5-32'),
      ...finger('M6-6C12-9 15-13 18-19'),
      ...rect(-7, -8, 14, 14, 2, { fill: skin }),
    ],
    skin,
  );
  return [
    ...hand,
    ...rect(-10, 2, 20, 34, 3, { fill: top }),
    ...rect(4, 2, 6, 34, 3, { fill: topShade, line: 0 }),
    ...rect(-10, 2, 20, 34, 3, {}),
    ...rect(-11.5, 0, 23, 7, 3, { fill: top }),
  ];
}

/** A pointing hand whose fingertip is the origin, coming from the lower right. */
export function pointingHand({ skin, top, topShade }: Look, sleeve = 60): Art {
  const finger = (d: string) => band(d, 7, skin);
  const hand = merge(
    [
      ...finger('M2 4V24'),
      ...rect(-2, 20, 25, 21, 8, { fill: skin }),
      ...finger('M9 19V26'),
      ...finger('M15 20V27'),
      ...finger('M-1 32C-5 30-7 27-7 24'),
      ...rect(3, 34, 16, 14, 2, { fill: skin }),
    ],
    skin,
  );
  return turn(
    [
      ...hand,
      ...line('M5.6 20V28M12 21V28', 0.9),
      ...rect(0, 46, 22, sleeve, 3, { fill: top }),
      ...rect(15, 46, 7, sleeve, 3, { fill: topShade, line: 0 }),
      ...rect(0, 46, 22, sleeve, 3, {}),
      ...rect(-1.5, 44, 25, 7, 3, { fill: top }),
    ],
    -24,
  );
}

/** A hand from the right that holds something flat by its edge, which is the origin. */
export function holdingHand({ skin, top, topShade }: Look): Art {
  const hand = merge(
    [
      ...rect(0, -15, 36, 31, 12, { fill: skin }),
      ...band('M18-8C8-14-2-12-12-6', 11, skin),
      ...rect(22, -12, 20, 25, 3, { fill: skin }),
    ],
    skin,
  );
  return [
    ...hand,
    ...line('M-14.5-8.500C-12-10.500-10-10.8-8-10.5M14 4C10 7 6 7.5 3 6.5', 0.8),
    ...rect(40, -16, 20, 33, 5, { fill: top }),
    ...rect(40, 7, 20, 10, 5, { fill: topShade, line: 0 }),
    ...rect(40, -16, 20, 33, 5, {}),
    ...rect(36, -18, 11, 37, 4, { fill: top }),
  ];
}
