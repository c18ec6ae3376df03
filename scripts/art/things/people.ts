import {
  band,
  circle,
  ellipse,
  merge,
  line,
  move,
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
  topShade: paint.mint800,
  legs: paint.cream,
  shoes: paint.poppy,
};

export interface Pose {
  /** Where the hands are; a standing person is 100 high, feet on the origin. */
  left: Point;
  right: Point;
  /** How the elbows bend, in units off the straight line. */
  bend?: number;
  feet?: readonly [Point, Point];
}

const hips = -43;

/** An arm in its sleeve, the hand showing. */
export function arm(shoulder: Point, hand: Point, bend: number, { top, skin }: Look): Art {
  const middle: Point = [(shoulder[0] + hand[0]) / 2, (shoulder[1] + hand[1]) / 2];
  const [dx, dy] = [hand[0] - shoulder[0], hand[1] - shoulder[1]];
  const length = Math.hypot(dx, dy) || 1;
  const elbow: Point = [middle[0] - (dy / length) * bend, middle[1] + (dx / length) * bend];
  const [fx, fy] = [hand[0] - elbow[0], hand[1] - elbow[1]];
  const reach = 6.5 / (Math.hypot(fx, fy) || 1);
  const cuff: Point = [hand[0] - fx * reach, hand[1] - fy * reach];
  return [
    ...band(`M${cuff}L${hand}`, 4.5, skin),
    ...circle(hand[0], hand[1], 3.4, { fill: skin }),
    ...band(`M${cuff}L${hand}`, 3.6, skin, 0),
    ...band(`M${shoulder}Q${elbow} ${cuff}`, 7, top),
    ...circle(shoulder[0] * 0.82, shoulder[1] + 0.6, 3.7, { fill: top, line: 0 }),
  ];
}

export function head({ skin, hair, hairstyle }: Look): { behind: Art; front: Art } {
  const behind = {
    short: [],
    long: path('M-10-90C-10-104 10-104 10.5-90C11-82 14-74 11-66H-11C-14-74-11-82-10-90Z', {
      fill: hair,
    }),
    bun: circle(3, -104, 5.5, { fill: hair }),
  }[hairstyle];
  const fringe = {
    short:
      'M-9.5-87C-12-99-3-102 2-101C9-102 12-94 9.5-87C8.5-90 7.5-92 6-93C2-92-4-92-7-94C-8-92-9-90-9.5-87Z',
    long: 'M-9.5-85C-11-99-4-101 1-101C8-101 11-94 9.5-85C9-90 6-94 1-95C-3-93-8-91-9.5-85Z',
    bun: 'M-9.5-87C-11-98-4-101 0-101C6-101 11-97 9.5-87C8-92 4-94 0-94S-8-92-9.5-87Z',
  }[hairstyle];
  return {
    behind,
    front: [
      ...band('M0-82V-73', 6.5, skin),
      ...ellipse(0, -88.5, 9, 10, { fill: skin }),
      ...path(fringe, { fill: hair }),
    ],
  };
}

export function torso({ top, topShade }: Look): Art {
  const outline =
    'M-3-76H3C9-76 13-74 13.5-68L12-42C12-40 11-39 9-39H-9C-11-39-12-40-12-42L-13.5-68C-13-74-9-76-3-76Z';
  return [
    ...path(outline, { fill: top }),
    ...path('M6-75.500C10-75 13-73 13.5-68L12-42C12-40 11-39 9-39H4C7-48 8-62 6-75.500Z', {
      fill: topShade,
      line: 0,
    }),
    ...path(outline, {}),
  ];
}

export function legs(
  look: Look,
  feet: readonly Point[] = [
    [-6, 0],
    [6, 0],
  ],
): Art {
  return feet.flatMap(([x, y], index) => {
    const hip = index === 0 ? -5.5 : 5.5;
    return [
      ...band(
        `M${hip} ${hips + 3}Q${(hip + x) / 2 + 1} ${(hips + y) / 2} ${x} ${y - 5}`,
        9,
        look.legs,
      ),
      ...path(
        `M${x - 5} ${y}V${y - 4}C${x - 5} ${y - 7} ${x + 3} ${y - 7} ${x + 4} ${y - 4}C${x + 9} ${y - 3.5} ${x + 9} ${y} ${x + 8} ${y}Z`,
        {
          fill: look.shoes,
        },
      ),
    ];
  });
}

export function person(look: Look, { left, right, bend = 5, feet }: Pose): Art {
  const { behind, front } = head(look);
  return [
    ...behind,
    ...arm([11, -69], right, -bend, look),
    ...legs(look, feet),
    ...torso(look),
    ...front,
    ...arm([-11, -69], left, bend, look),
  ];
}

/** A raised open hand in its sleeve, the wrist on the origin, 46 high. */
export function openHand({ skin, top, topShade }: Look): Art {
  const finger = (d: string) => band(d, 6.4, skin);
  const hand = merge(
    [
      ...rect(-11, -22, 22, 20, 7, { fill: skin }),
      ...finger('M-7.8-18V-33'),
      ...finger('M-2.6-18V-37'),
      ...finger('M2.6-18V-36'),
      ...finger('M7.8-18V-31'),
      ...finger('M8-8C13-10 15-14 16-19'),
      ...rect(-7, -8, 14, 14, 2, { fill: skin }),
    ],
    skin,
  );
  return [
    ...hand,
    ...line('M-5.2-21V-27M0-21V-28M5.2-21V-27', 0.9),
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

/** One leg hanging from the hip, which is the origin; the foot is 43 below. */
export const leg = (look: Look): Art => move(legs(look, [[-5.5, 0]]), 5.5, -hips);
