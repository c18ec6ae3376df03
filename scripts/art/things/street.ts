import { band, circle, line, path, rect, type Art, type Point } from '../draw.ts';
import { paint } from '../paint.ts';
import { thick } from '../thick.ts';

/** A corner shop under its awning, standing on the origin, 60 by 52. */
export function shop(awning: string = paint.poppy): Art {
  const stripes = [0, 1, 2, 3, 4].flatMap((index) => {
    const [a, b] = [-30 + index * 12, -18 + index * 12];
    const [ta, tb] = [a * 0.86, b * 0.86];
    return path(`M${ta} -52H${tb}L${b} -36a6 6 0 0 1-12 0Z`, {
      fill: index % 2 === 0 ? awning : paint.cream,
    });
  });
  return [
    ...rect(-26, -40, 52, 40, 1.5, { fill: paint.white }),
    ...rect(-21, -25, 24, 18, 1.5, { fill: paint.blue200 }),
    ...path('M-19-13L-9-23H-4L-15-12Z', { fill: paint.white, line: 0 }),
    ...path('M8 0V-24a1.5 1.5 0 0 1 1.5-1.500H20a1.5 1.5 0 0 1 1.5 1.500V0Z', {
      fill: paint.ochre,
    }),
    ...circle(11, -11, 1, { fill: paint.butter, line: 0.6 }),
    ...stripes,
    ...line('M-32 0H32'),
  ];
}

/** A shopping trolley, its wheels on the origin, 54 by 50. */
export function trolley(): Art {
  return [
    ...band('M-30-44H-23L-13-12H18', 3, paint.grey500),
    ...path('M-21-38H26L20-17H-14.500Z', { fill: paint.poppy }),
    ...path('M14-38H26L20-17H12Z', { fill: paint.wine, line: 0 }),
    ...path('M-21-38H26L20-17H-14.500Z', {}),
    ...line('M-11-38L-6-17M0-38L2.5-17M11-38L11-17M-18-28H23', 1, paint.cream),
    ...[-9, 15].flatMap((x) => [
      ...circle(x, -4, 4.5, { fill: paint.grey800 }),
      ...circle(x, -4, 1.5, { fill: paint.white, line: 0 }),
    ]),
  ];
}

/** A traffic cone standing on the origin, 44 by 52. */
export function trafficCone(): Art {
  const at = (t: number): Point => [3 + 12 * t, -50 + 44 * t];
  const stripe = (a: number, b: number) => {
    const [[wa, ya], [wb, yb]] = [at(a), at(b)];
    return path(`M${-wa} ${ya}Q0 ${ya + 3} ${wa} ${ya}L${wb} ${yb}Q0 ${yb + 3.5} ${-wb} ${yb}Z`, {
      fill: paint.white,
    });
  };
  return [
    ...thick(rect(-22, -7, 44, 7, 3, { fill: paint.orange500 }), 3, 1.5, paint.orange800),
    ...path('M-3-50Q0-52 3-50L15-6Q0-2-15-6Z', { fill: paint.orange500 }),
    ...stripe(0.3, 0.5),
    ...stripe(0.68, 0.88),
    ...path('M-1.5-48L-3.5-40', { ink: paint.orange200, line: 2 }),
  ];
}

/** A clipboard with a form, its centre on the origin, 34 by 46. */
export function clipboard(filled = 2): Art {
  return [
    ...thick(rect(-17, -23, 34, 46, 4, { fill: paint.peach }), 3, 2, paint.ochre),
    ...rect(-13, -18, 26, 37, 2, { fill: paint.white }),
    ...rect(-6.5, -26, 13, 7, 3, { fill: paint.grey300 }),
    ...[0, 1, 2].flatMap((index) => [
      ...rect(-9.5, -11 + index * 9, 5.5, 5.5, 1.5, {
        fill: index < filled ? paint.poppy : paint.grey100,
        line: 0.8,
      }),
      ...line(`M-.5 ${-8.2 + index * 9}H9`, 1.6, paint.grey400),
    ]),
  ];
}

/** A pencil whose tip is the origin, standing upright. */
export function pencil(): Art {
  return [
    ...path('M0 0L-4-9H4Z', { fill: paint.cream }),
    ...path('M0 0L-1.3-3H1.300Z', { fill: paint.grey800, line: 0.6 }),
    ...rect(-4, -34, 8, 25, 0, { fill: paint.sun }),
    ...rect(0.5, -34, 3.5, 25, 0, { fill: paint.ochre, line: 0 }),
    ...rect(-4, -34, 8, 25, 0, {}),
    ...path('M-4-34V-38a2.5 2.5 0 0 1 2.5-2.500H1.500A2.5 2.5 0 0 1 4-38V-34Z', {
      fill: paint.coral,
    }),
  ];
}

/** An hourglass, its centre on the origin, 30 by 46. */
export function hourglass(): Art {
  return [
    ...path('M-10-18H10C10-8 3-5 3 0S10 8 10 18H-10C-10 8-3 5-3 0S-10-8-10-18Z', {
      fill: paint.white,
    }),
    ...path('M-7.5-9H7.500C5-5 2.5-4 2.5 0H-2.500C-2.5-4-5-5-7.5-9Z', { fill: paint.sun, line: 0 }),
    ...path('M-9 17C-8 11-3 9 0 6C3 9 8 11 9 17Z', { fill: paint.sun, line: 0 }),
    ...path('M-10-18H10C10-8 3-5 3 0S10 8 10 18H-10C-10 8-3 5-3 0S-10-8-10-18Z', {}),
    ...rect(-14, -23, 28, 6, 3, { fill: paint.poppy }),
    ...rect(-14, 17, 28, 6, 3, { fill: paint.poppy }),
  ];
}

/** A potted plant standing on the origin. */
export function plant(): Art {
  const leaf = (d: string, fill: string) => path(d, { fill });
  return [
    ...leaf('M0-14C-3-30-14-34-18-32C-18-22-10-14 0-14Z', paint.mint500),
    ...leaf('M0-14C3-28 12-34 18-30C17-20 10-14 0-14Z', paint.mint500),
    ...leaf('M0-13C-7-28-3-40 1-44C7-38 7-24 0-13Z', paint.mint200),
    ...line('M0-14L1-34'),
    ...path('M-9-15H9L7-1.500a1.7 1.7 0 0 1-1.7 1.500H-5.300a1.7 1.7 0 0 1-1.7-1.500Z', {
      fill: paint.coral,
    }),
    ...rect(-10.5, -17.5, 21, 4.5, 2, { fill: paint.poppy }),
  ];
}

/** A round sign with a tick, its centre on the origin. */
export function tick(r = 12, color: string = paint.mint500): Art {
  return [
    ...circle(0, 0, r, { fill: color }),
    ...band(
      `M${-r * 0.42} ${r * 0.02}L${-r * 0.1} ${r * 0.34}L${r * 0.45} ${-r * 0.3}`,
      r * 0.2,
      paint.white,
      0,
    ),
  ];
}

/** A road barrier with striped board, standing on the origin, 84 by 46; its lamps come apart. */
export function barrier(): Art {
  const stripes = [-36, -18, 0, 18].flatMap((x) =>
    path(`M${x} -16L${x + 10} -34H${x + 20}L${x + 10} -16Z`, { fill: paint.poppy, line: 0 }),
  );
  return [
    ...band('M-28-34V-2M28-34V-2', 4, paint.grey400),
    ...band('M-35-1H-21M21-1H35', 3, paint.grey400),
    ...rect(-42, -34, 84, 18, 4, { fill: paint.white }),
    ...stripes,
    ...rect(-42, -34, 84, 18, 4, {}),
  ];
}

/** A cloud's radio waves: one dot and three arcs, from the inside out, their foot on the origin. */
export const radioWaves = (color: string): Art[] => [
  circle(0, -4, 5, { fill: color }),
  ...[15, 27, 39].map((r) =>
    band(`M${-r * 0.7} ${-4 - r * 0.71}A${r} ${r} 0 0 1 ${r * 0.7} ${-4 - r * 0.71}`, 7, color),
  ),
];

/** A bell hanging from the origin, 46 high; the clapper comes apart. */
export const bell = {
  body: (): Art => [
    ...circle(0, 1, 3.6, { fill: paint.ochre }),
    ...path(
      'M-18 34C-15 28-15 24-15 18a15 15 0 0 1 30 0C15 24 15 28 18 34C19 37 17 38 15 38H-15C-17 38-19 37-18 34Z',
      {
        fill: paint.sun,
      },
    ),
    ...path('M9 6C13 9 15 13 15 18C15 24 15 28 18 34C19 37 17 38 15 38H8C11 28 12 15 9 6Z', {
      fill: paint.ochre,
      line: 0,
    }),
    ...path('M-10 20C-10 14-8 11-4 9', { ink: paint.butter, line: 2.4 }),
    ...path(
      'M-18 34C-15 28-15 24-15 18a15 15 0 0 1 30 0C15 24 15 28 18 34C19 37 17 38 15 38H-15C-17 38-19 37-18 34Z',
      {},
    ),
  ],
  clapper: (): Art => circle(0, 40, 5, { fill: paint.ochre }),
};
