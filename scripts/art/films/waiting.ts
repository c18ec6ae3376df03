import { band, circle, ellipse, line, path, place, rect, scale, type Point } from '../draw.ts';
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
  const hamper = [
    ...path('M-60-30H60L53 24a6 6 0 0 1-6 5.5H-47a6 6 0 0 1-6-5.5Z', { fill: paint.peach }),
    ...path('M44-30H60L53 24a6 6 0 0 1-6 5.5H38Z', { fill: paint.ochre, line: 0 }),
    ...line('M-57-11H57M-55 9H55M-36-29L-32 29M30-29L26 29', 0.8, paint.ochre),
    ...path('M-60-30H60L53 24a6 6 0 0 1-6 5.5H-47a6 6 0 0 1-6-5.5Z', {}),
  ];
  const badge = [
    ...circle(0, 0, 12, { fill: paint.cream }),
    ...place(things.emblem({ fill: paint.poppy, line: 0 }), 0, 0, 7),
  ];
  const lid = rect(-59, -8, 59, 8, 3, { fill: paint.poppy });
  const closed = rect(-61, -8, 61, 8, 3, { fill: paint.poppy });
  const apple = [
    ...circle(0, 0, 9, { fill: paint.coral }),
    ...band('M0-8C0-11 2-12 4-12', 1.2, paint.mint500, 0),
  ];
  const coin = circle(0, 0, 6, { fill: paint.sun });
  const loaf = [
    ...ellipse(0, 0, 17, 10, { fill: paint.butter }),
    ...line('M-8-4L-4 4M-1-5L3 4M6-4L9 2', 1.2, paint.ochre),
  ];
  film.carrier({ name: 'group', at: [200, 276], size: 2.4 });
  const falling = [
    { name: 'loaf', art: loaf, x: 26, start: 33, turn: -84 },
    { name: 'apple', art: apple, x: 36, start: 40, turn: 84 },
    { name: 'coin', art: coin, x: 18, start: 46, turn: 84 },
  ] as const;
  for (const { name, art, x, start, turn } of falling) {
    const high: Point = [x, -106];
    film.picture(art, {
      name,
      density,
      parent: 'group',
      from: start,
      at: [
        [start, high, IN],
        [start + 13, [x, 3]],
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
    .picture([...place(closed, 0, -30), ...hamper], { name: 'hamper', density, parent: 'group' })
    .picture(badge, { name: 'badge', density, parent: 'group', at: [0, 0] })
    .picture(lid, {
      name: 'lid',
      density,
      parent: 'group',
      at: [61, -30],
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
