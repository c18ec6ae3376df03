import { circle, path, place, rect, scale } from '../draw.ts';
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

/** The bought card is wrapped: a box opens, the card and two flowers fall in, the bow is whole again. */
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
  const half = [
    ...path('M0-8C10-22 25-22 24-13C23-6 10-6 0-8Z', { fill: paint.butter }),
    ...path('M5-10.500C12-17 19-18 18.500-13.500C18-10 11-9.500 5-10.500Z', { fill: paint.ochre }),
    ...rect(0, -8, 60, 10, 2.5, { fill: paint.coral }),
    ...rect(0, -8, 8, 10, 0, { fill: paint.butter }),
  ];
  const body = rect(-56, -10, 112, 39, 3, { fill: paint.poppy });
  const box = [
    ...body,
    ...path('M40-10H56V26a3 3 0 0 1-3 3H40Z', { fill: paint.wine, line: 0 }),
    ...rect(-56, -10, 112, 39, 3, {}),
    ...rect(-8, -10, 16, 39, 0, { fill: paint.butter }),
    ...place(scale(half, -1, 1), 0, -11),
  ];
  const seal = [
    ...circle(0, 0, 12, { fill: paint.cream }),
    ...place(things.emblem({ fill: paint.poppy, line: 0 }), 0, 0, 7),
  ];
  const flower = (petals: string, r: number) => [
    ...scale(things.emblem({ fill: petals }), r),
    ...circle(0, 0, r * 0.26, { fill: paint.sun, line: 0.8 }),
  ];
  film.carrier({ name: 'group', at: [192, 276], size: 2.35 });
  const falling = [
    { name: 'pink flower', art: flower(paint.pink500, 9), x: 18, start: 33, turn: 84 },
    { name: 'mint flower', art: flower(paint.mint500, 6), x: 40, start: 38, turn: 84 },
    { name: 'card', art: scale(things.cardFace(), 0.54), x: 29, start: 46, turn: -84 },
  ] as const;
  for (const { name, art, x, start, turn } of falling) {
    film.picture(art, {
      name,
      density,
      parent: 'group',
      from: start,
      to: start + 14,
      at: [
        [start, [x, -102], IN],
        [start + 13, [x, 7]],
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
    .picture(box, { name: 'box', density, parent: 'group' })
    .picture(half, {
      name: 'lid',
      density,
      parent: 'group',
      at: [60, -11],
      pivot: [60, 0],
      turn: [
        [18, 0],
        [31, 101.6],
        [35, 90, HOLD],
        [60, 90, BACK],
        [70, 0],
      ],
    })
    .picture(seal, { name: 'seal', density, parent: 'group', at: [0, 10] })
    .still(53);
}
