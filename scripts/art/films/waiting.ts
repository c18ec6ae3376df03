import { circle, ellipse, line, path, place, rect, scale, type Point } from '../draw.ts';
import { BACK, Film, HOLD, IN, type Ease } from '../film.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';

export function tivraSpinner(): Film {
  const turnover: Ease = [0.76, 0, 0.24, 1];
  const options = { name: 'tivraSpinner', width: 1080, height: 1080, frames: 48, version: '4.8.0' };
  return new Film(options)
    .still(0)
    .draw(scale(things.emblem({ fill: paint.poppy, line: 0 }), 165), {
      name: 'emblem',
      at: [540, 540],
      turn: [
        [0, 0, turnover],
        [33, 180],
      ],
    });
}

export function loadingDots(): Film {
  const film = new Film({ name: 'loadingDots', width: 1920, height: 1080, frames: 81, rate: 60 });
  [0, 9, 17, 25].forEach((start, index) => {
    const x = 782 + 120 * index;
    film.draw(circle(0, 0, 60, { fill: '#333333', line: 0 }), {
      name: `dot ${index + 1}`,
      hidden: index === 3,
      at: [
        [start, [x, 540]],
        [start + 14, [x, 500]],
        [start + 30, [x, 540]],
      ],
      size: [
        [start, 0.5],
        [start + 14, 0.75],
        [start + 30, 0.5],
      ],
      opacity: [
        [start, 0.25],
        [start + 14, 1],
        [start + 30, 0.25],
      ],
    });
  });
  return film.still(30);
}

/** A hamper opens, the shopping falls in, the lid shuts. */
export function purchaseIcon(): Film {
  const film = new Film({
    name: 'purchaseIcon',
    width: 400,
    height: 400,
    frames: 73,
    version: '4.8.0',
    pen: 1.5,
  });
  const density = 3;
  const body = 'M-57-23H57C56 4 50 29 32 29H-32C-50 29-56 4-57-23Z';
  const weave = [-12, 2, 16].flatMap((y, row) =>
    [-44, -22, 0, 22, 44]
      .map((x) => x + (row % 2) * 11)
      .filter((x) => Math.abs(x) < 50 - row * 4)
      .flatMap((x) => line(`M${x - 5} ${y}Q${x} ${y + 4} ${x + 5} ${y}`, 1.4, paint.ochre)),
  );
  const hamper = [
    ...path(body, { fill: paint.peach }),
    ...path('M44-23H57C56 4 50 29 32 29H24C38 24 44 0 44-23Z', { fill: paint.ochre, line: 0 }),
    ...weave,
    ...path(body, {}),
  ];
  const badge = [
    ...circle(0, 0, 12, { fill: paint.cream }),
    ...place(things.emblem({ fill: paint.poppy, line: 0 }), 0, 0, 7),
  ];
  const lid = rect(-60, -8, 60, 8, 4, { fill: paint.poppy });
  const apple = [
    ...circle(0, 1, 8.4, { fill: paint.mint500 }),
    ...path('M0-7C0-10 3-11 5-10C5-8 3-7 0-7Z', { fill: paint.mint200, line: 0.7 }),
  ];
  const coin = circle(0, 0, 6, { fill: paint.sun });
  const gift = [
    ...ellipse(-5, -13.5, 5, 3.4, { fill: paint.butter }),
    ...ellipse(5, -13.5, 5, 3.4, { fill: paint.butter }),
    ...rect(-14, -6, 28, 22, 2, { fill: paint.poppy }),
    ...rect(-16.5, -11, 33, 8, 2, { fill: paint.coral }),
    ...path('M-3.5-11H3.500V16H-3.500Z', { fill: paint.butter }),
  ];
  film.carrier({ name: 'group', at: [200, 276], size: 2.4 });
  const falling = [
    { name: 'gift', art: gift, x: 30, start: 33, turn: -84 },
    { name: 'apple', art: apple, x: 38, start: 40, turn: 84 },
    { name: 'coin', art: coin, x: 18, start: 46, turn: 84 },
  ] as const;
  for (const { name, art, x, start, turn } of falling) {
    const high: Point = [x, -95];
    film.picture(art, {
      name,
      density,
      parent: 'group',
      from: start,
      to: start + 14,
      at: [
        [start, high, IN],
        [start + 13, [x, 14]],
      ],
      turn: [
        [start, 0],
        [start + 13, turn],
      ],
      opacity: [
        [start, 0],
        [start + 2, 1],
      ],
    });
  }
  return film
    .picture([...hamper, ...place(lid, 0, -23)], { name: 'hamper', density, parent: 'group' })
    .picture(badge, { name: 'badge', density, parent: 'group', at: [0, 0] })
    .picture(lid, {
      name: 'lid',
      density,
      parent: 'group',
      at: [60, -23],
      pivot: [0, 0],
      turn: [
        [18, 0],
        [31, 101.6],
        [35, 90, HOLD],
        [60, 90, BACK],
        [70, 0],
      ],
    })
    .still(45);
}
