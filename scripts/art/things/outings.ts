import {
  band,
  box,
  circle,
  iso,
  line,
  move,
  path,
  place,
  poly,
  rect,
  scale,
  turn,
  type Art,
  type Point,
} from '../draw.ts';
import { paint } from '../paint.ts';
import { emblem } from './mark.ts';
import { thick } from '../thick.ts';

interface BookColors {
  cover: string;
  spine: string;
  edge: string;
}

/** One closed book lying down, its spine to the lower left. */
export function book({ cover, spine, edge }: BookColors, w = 34, d = 24, h = 8): Art {
  const leaf = 1.6;
  const pages = [2.6, 4.2].flatMap((z) =>
    z < h - leaf ? line(`M${iso(-0.8, -0.8, z)}L${iso(-0.8, -d + 1, z)}`, 0.6) : [],
  );
  return [
    ...box([-w, -d, 0], [w, d, leaf], { top: cover, left: spine, right: edge }),
    ...box([-w, -d + 0.5, leaf], [w - 0.8, d - 1, h - 2 * leaf], {
      top: paint.white,
      left: spine,
      right: paint.cream,
    }),
    ...pages,
    ...box([-w, -d, h - leaf], [w, d, leaf], { top: cover, left: spine, right: edge }),
    ...poly([iso(-w, 0, 0), iso(0, 0, 0), iso(0, 0, h), iso(-w, 0, h)], { fill: spine }),
  ];
}

/** A picture book lying open before the reader, its foot on the origin, 192 by 88. */
export function openBook(): Art {
  const page = (foot: number, fill: string) =>
    path(
      `M0 ${foot - 62}C-22 ${foot - 82}-60 ${foot - 84}-90 ${foot - 74}L-96 ${foot - 4}C-62 ${foot - 14}-22 ${foot - 12} 0 ${foot}Z`,
      { fill },
    );
  const leaves = [
    ...page(9, paint.poppy),
    ...page(4, paint.butter),
    ...page(2, paint.cream),
    ...page(0, paint.white),
  ];
  const text = [0, 1, 2, 3].flatMap((row) => {
    const y = -54 + row * 12;
    return line(
      `M-82 ${y - 3}C-58 ${y - 9}-34 ${y - 8}${row === 3 ? '-44' : '-14'} ${y + (row === 3 ? -7 : 1)}`,
      4,
      paint.grey300,
    );
  });
  const night = [
    ...path('M12-60C34-76 58-76 82-68L87-14C62-22 34-20 12-10Z', { fill: paint.blue800 }),
    ...circle(62, -54, 9, { fill: paint.sun }),
    ...path('M12-26C26-44 34-40 42-30C52-46 64-40 85-30L87-14C62-22 34-20 12-10Z', {
      fill: paint.mint500,
    }),
    ...[
      [28, -58],
      [40, -50],
      [78, -44],
      [24, -42],
    ].flatMap(([x = 0, y = 0]) => circle(x, y, 1.3, { fill: paint.butter, line: 0 })),
  ];
  const ribbon = path('M-3-63H5L7 14L2 9L-4 14Z', { fill: paint.poppy });
  return [...leaves, ...scale(leaves, -1, 1), ...text, ...night, ...ribbon];
}

/** A ticket with a notch on either side, flat, its centre on the origin; one below others needs no mark. */
export function ticket(color: string, mark?: string, width = 48, height = 24): Art {
  const [x, y, n] = [width / 2, height / 2, 3];
  const tear = width * 0.2;
  return [
    ...path(
      `M${-x + 2.5} ${-y}H${tear - n}a${n} ${n} 0 0 0 ${2 * n} 0H${x - 2.5}a2.5 2.5 0 0 1 2.5 2.500V${y - 2.5}` +
        `a2.5 2.5 0 0 1-2.5 2.500H${tear + n}a${n} ${n} 0 0 0 ${-2 * n} 0H${-x + 2.5}a2.5 2.5 0 0 1-2.5-2.500V${-y + 2.5}a2.5 2.5 0 0 1 2.5-2.500z`,
      { fill: color },
    ),
    ...[-0.5, -0.17, 0.17, 0.5].flatMap((t) => line(`M${tear} ${t * (height - 10) - 1.2}v2.4`, 1)),
    ...(mark ? place(emblem({ fill: mark, line: 0 }), -width * 0.16, 0, height * 0.26) : []),
    ...line(`M${tear + 5} -3.500h${x - tear - 9}M${tear + 5} 1h${x - tear - 11}`, 1),
  ];
}

/** A pot of popcorn. */
export function popcorn(): Art {
  const corn: [number, number, number, string][] = [
    [-9, -31, 5, paint.butter],
    [9, -31, 5, paint.cream],
    [0, -35, 6, paint.cream],
    [-4.5, -29, 5, paint.cream],
    [5, -28.5, 5, paint.butter],
    [-12, -27, 3.6, paint.cream],
    [12, -27, 3.6, paint.butter],
  ];
  const stripe = (a: number, b: number) =>
    path(`M${a * 14} -26L${b * 14} -26L${b * 10} 0L${a * 10} 0Z`, { fill: paint.poppy, line: 0 });
  return [
    ...corn.flatMap(([x, y, r, fill]) => circle(x, y, r, { fill })),
    ...path('M-14-26H14L10 0H-10Z', { fill: paint.white }),
    ...stripe(-1, -0.6),
    ...stripe(-0.2, 0.2),
    ...stripe(0.6, 1),
    ...path('M-14-26H14L10 0H-10Z', {}),
  ];
}

/** A parasol planted on the origin, leaning left. */
export function parasol(): Art {
  const top = [0, -40] as const;
  const rim: Point[] = [-34, -22, -8, 8, 22, 34].map((x) => [x, -4 + (x * x) / 230]);
  const panels = rim.slice(1).map((to, index) => {
    const from = rim[index] ?? to;
    const swell = (x: number) => x * 1.02;
    const middle = [(from[0] + to[0]) / 2, Math.max(from[1], to[1]) - 5] as const;
    return path(
      `M${top}C${swell(from[0]) * 0.55} -38 ${swell(from[0])} -22 ${from}` +
        `Q${middle} ${to}C${swell(to[0])} -22 ${swell(to[0]) * 0.55} -38 ${top}Z`,
      { fill: index % 2 === 0 ? paint.poppy : paint.cream },
    );
  });
  const [far, left, middle, right, last] = panels;
  return turn(
    [
      ...band('M0-8V34', 1.8, paint.ochre),
      ...(far ?? []),
      ...(last ?? []),
      ...(left ?? []),
      ...(right ?? []),
      ...(middle ?? []),
      ...circle(0, -41, 1.8, { fill: paint.butter }),
    ],
    -13,
    0,
    34,
  );
}

/** A record half out of its sleeve, its centre on the origin, 58 by 40. */
export function record(): Art {
  const disc = [
    ...circle(0, 0, 18, { fill: paint.grey800 }),
    ...circle(0, 0, 14, { ink: paint.grey500, line: 0.8 }),
    ...circle(0, 0, 10.5, { ink: paint.grey500, line: 0.8 }),
    ...circle(0, 0, 6.5, { fill: paint.poppy }),
    ...circle(0, 0, 1.4, { fill: paint.cream }),
  ];
  const sunset = [
    ...rect(-20, -20, 40, 40, 2, { fill: paint.coral }),
    ...circle(0, 2, 11, { fill: paint.sun }),
    ...path('M-20 4C-12-2-6 4 0 4S12 0 20 6V18a2 2 0 0 1-2 2H-18a2 2 0 0 1-2-2Z', {
      fill: paint.blue500,
    }),
    ...line('M-12 11C-9 9-6 13-3 11M3 14C6 12 9 16 12 14', 1, paint.blue200),
  ];
  return [...move(disc, 12, 0), ...move(thick(sunset, 2, 1.5, paint.wine), -10, 0)];
}

/** A suitcase standing on the origin, 46 by 48. */
export function suitcase(): Art {
  const strap = (x: number) => rect(x, -37, 6, 34, 0, { fill: paint.butter });
  return [
    ...band('M-7-37V-43a2 2 0 0 1 2-2H5a2 2 0 0 1 2 2V-37', 2.4, paint.ochre),
    ...path('M-16-4V0H-10V-4ZM14-4V0H20V-4Z', { fill: paint.grey800 }),
    ...thick(
      [
        ...rect(-23, -37, 42, 34, 6, { fill: paint.poppy }),
        ...strap(-15),
        ...strap(5),
        ...path('M-19-26V-29C-19-32-18-33-17-33.5', { ink: paint.coral, line: 2.4 }),
      ],
      5,
      2.5,
      paint.wine,
    ),
    ...place(emblem({ fill: paint.cream, line: 0 }), -2, -20, 5),
  ];
}

/** A football, its centre on the origin. */
export function football(r = 17): Art {
  const at = (radius: number, degrees: number): Point => [
    r * radius * Math.cos((degrees * Math.PI) / 180),
    r * radius * Math.sin((degrees * Math.PI) / 180),
  ];
  const turns = [0, 1, 2, 3, 4].map((index) => index * 72 - 90 - 8);
  return [
    ...circle(0, 0, r, { fill: paint.white }),
    ...path(
      `M${at(1, -20)}A${r} ${r} 0 0 1 ${at(1, 110)}A${r * 1.2} ${r * 1.2} 0 0 0 ${at(1, -20)}Z`,
      {
        fill: paint.grey200,
        line: 0,
      },
    ),
    ...poly(
      turns.map((angle) => at(0.36, angle)),
      { fill: paint.grey800 },
    ),
    ...turns.flatMap((angle) => [
      ...line(`M${at(0.36, angle)}L${at(0.68, angle)}`),
      ...path(
        `M${at(0.68, angle)}L${at(0.82, angle + 19)}L${at(1, angle + 16)}A${r} ${r} 0 0 0 ${at(1, angle - 16)}L${at(0.82, angle - 19)}Z`,
        { fill: paint.grey800 },
      ),
      ...line(`M${at(0.82, angle + 19)}L${at(0.82, angle + 53)}`),
    ]),
    ...circle(0, 0, r, {}),
  ];
}
