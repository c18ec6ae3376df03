import { circle, line, move, path, place, rect, scale, type Art, type Point } from '../draw.ts';
import { BACK, Film, IN, OUT } from '../film.ts';
import { paint } from '../paint.ts';
import { thick } from '../thick.ts';
import * as things from '../things/index.ts';
import { swing, walk } from './walker.ts';

const page = { width: 780, height: 700, pen: 4 };

const petals = (fill: string) => scale(things.emblem({ fill, line: 0 }), 300);

const heldCard = place(things.card(paint.poppy, paint.cream, 46), 3, 25, 0.55, -8);

/** A person with a card walks from one cash machine to the next. */
export function foodStepManCard(): Film {
  const look = things.alex;
  const size = 4.4;
  const drawn = (art: Art) => scale(art, size);
  const [start, arrival] = [6, 92];
  const steps = [0, 1, 2, 3, 4, 5, 6].map((index) => start + (index * (arrival - start)) / 6);
  const walker = { look, size, steps, at: [236, 626], stops: true } as const;
  const block = 780;
  const street = [0, 1].flatMap((round) => [
    ...place(things.shop(), 176 + round * block, 0, 3.6),
    ...place(things.plant(), 330 + round * block, 0, 2.4),
    ...place(things.cashMachine(), 578 + round * block, 0, size),
  ]);
  const film = new Film({ ...page, name: 'foodStepManCard', frames: 150 })
    .draw(petals(paint.purple100), { name: 'petals', at: [390, 350], turn: 12 })
    .draw(place(things.cloud(), 0, 0, 3.6), {
      name: 'cloud',
      at: [
        [0, [300, 120]],
        [75, [330, 120]],
        [150, [300, 120]],
      ],
    })
    .carrier({
      name: 'way',
      at: [
        [start, [0, 626], [0.35, 0.1, 0.65, 0.9]],
        [arrival, [-block, 626]],
      ],
    })
    .draw(street, { name: 'street', parent: 'way' })
    .draw(line('M-20 0H800'), { name: 'ground', at: [0, 626] })
    .draw(drawn(things.tick(9)), {
      name: 'found',
      parent: 'way',
      at: [block + 540, -59 * size],
      from: 112,
      size: [
        [112, 0, BACK],
        [122, 1],
        [140, 1, IN],
        [147, 0],
      ],
    })
    .draw(drawn(things.arm([0, 0], [-2, 26], 2, look)), {
      name: 'far arm',
      parent: 'upper body',
      at: [6 * size, -64 * size],
      turn: swing(walker, 20),
    });
  return walk(film, walker)
    .draw(drawn([...heldCard, ...things.arm([0, 0], [2, 25], 3, look)]), {
      name: 'near arm',
      parent: 'upper body',
      at: [-5 * size, -63 * size],
      turn: [...swing(walker, -20), [98, 0], [110, -96, BACK], [122, -88], [138, -88], [148, 0]],
    })
    .still(126);
}

/** A finger types the four digits. */
export function foodStepCodePin(): Film {
  const film = new Film({ ...page, name: 'foodStepCodePin', frames: 130 })
    .draw(petals(paint.sunflower200), { name: 'petals', at: [390, 350], turn: 12 })
    .draw(
      thick(
        [
          ...rect(-190, -270, 350, 540, 40, { fill: paint.blue500 }),
          ...rect(-154, -230, 278, 110, 20, { fill: paint.blue200 }),
        ],
        30,
        16,
        paint.blue800,
      ),
      { name: 'terminal', at: [380, 350] },
    );
  const key = (column: number, row: number): Point => [270 + column * 95, 302 + row * 104];
  const typed: readonly (readonly [number, number])[] = [
    [1, 0],
    [2, 1],
    [0, 2],
    [1, 1],
  ];
  const press = (index: number) => 18 + index * 22;
  for (const row of [0, 1, 2]) {
    for (const column of [0, 1, 2]) {
      const index = typed.findIndex(([c, r]) => c === column && r === row);
      const at = press(index);
      film.draw(rect(-36, -38, 72, 76, 18, { fill: paint.white }), {
        name: `key ${row * 3 + column + 1}`,
        at: key(column, row),
        ...(index < 0
          ? {}
          : {
              size: [
                [at, 1],
                [at + 3, 0.86],
                [at + 9, 1],
              ],
            }),
      });
    }
  }
  typed.forEach((_, index) => {
    const at: Point = [279 + index * 64, 175];
    film.draw(circle(0, 0, 15, { fill: paint.white }), { name: `place ${index + 1}`, at });
    film.draw(circle(0, 0, 15, { fill: paint.grey900 }), {
      name: `digit ${index + 1}`,
      at,
      from: press(index) + 3,
      to: 122,
      size: [
        [press(index) + 3, 0, BACK],
        [press(index) + 10, 1],
        [114, 1],
        [122, 0],
      ],
    });
  });
  const above = ([x, y]: Point): Point => [x + 34, y + 34];
  const path = typed.flatMap(([column, row], index): [number, Point][] => {
    const to = key(column, row);
    return [
      [press(index) - 4, above(to)],
      [press(index) + 3, to],
      [press(index) + 8, above(to)],
    ];
  });
  return film
    .draw(scale(things.pointingHand(things.lea, 80), 4.2), {
      name: 'hand',
      at: [[0, [520, 560]], ...path, [112, [520, 560]]],
    })
    .still(94);
}

/** The machine gives the card back, the lock on it springs open, and off it goes. */
export function foodStepDistributorCard(): Film {
  const slot = rect(-150, -17, 300, 34, 17, { fill: paint.grey800 });
  const card = [
    ...rect(-116, -182, 232, 366, 24, { fill: paint.poppy }),
    ...rect(-34, 76, 68, 54, 10, { fill: paint.sun }),
    ...line('M-34 103H34M0 76V130', 0.8),
    ...place(things.emblem({ fill: paint.cream, line: 0 }), 0, -62, 38),
  ];
  const shut = scale(things.padlock(), 2.6);
  const open = scale(things.padlock(true), 2.6);
  const sparks: readonly [number, string][] = [
    [-70, paint.sun],
    [-40, paint.coral],
    [-12, paint.mint500],
    [16, paint.blue500],
    [44, paint.sun],
    [74, paint.coral],
  ];
  const film = new Film({ ...page, name: 'foodStepDistributorCard', frames: 130 })
    .draw(petals(paint.mint200), { name: 'petals', at: [390, 350], turn: 12 })
    .draw(
      [
        ...thick(
          path('M-250-150H230V40a36 36 0 0 1-36 36H-214a36 36 0 0 1-36-36Z', {
            fill: paint.purple500,
          }),
          26,
          14,
          paint.purple700,
        ),
        ...move(slot, 0, 40),
      ],
      { name: 'machine', at: [390, 120] },
    )
    .draw(card, {
      name: 'card',
      at: [
        [6, [390, -36]],
        [34, [390, 372], BACK],
        [44, [390, 360]],
        [112, [390, 360], IN],
        [128, [390, 920]],
      ],
    })
    .draw(
      [
        ...rect(-206, -150, 412, 190, 0, { fill: paint.purple500, line: 0 }),
        ...path('M-150 40a17 17 0 0 1 17-17H133a17 17 0 0 1 17 17Z', {
          fill: paint.grey800,
          line: 0,
        }),
        ...line('M-150 40a17 17 0 0 1 17-17H133a17 17 0 0 1 17 17'),
      ],
      { name: 'front of the slot', at: [390, 120] },
    );
  for (const [angle, fill] of sparks) {
    const radians = ((angle - 90) * Math.PI) / 180;
    const at = (r: number): Point => [556 + Math.cos(radians) * r, 470 + Math.sin(radians) * r];
    film.draw(circle(0, 0, 10, { fill }), {
      name: `spark ${angle}`,
      from: 62,
      to: 84,
      at: [
        [62, at(60), OUT],
        [84, at(170)],
      ],
      opacity: [
        [74, 1],
        [84, 0],
      ],
    });
  }
  return film
    .draw(shut, {
      name: 'lock',
      parent: 'card',
      at: [146, 110],
      to: 62,
      size: [
        [40, 0, BACK],
        [50, 1],
      ],
      turn: [
        [52, 0],
        [55, -7],
        [58, 7],
        [62, 0],
      ],
      from: 40,
    })
    .draw(open, {
      name: 'open lock',
      parent: 'card',
      at: [146, 110],
      from: 62,
      size: [
        [62, 1.16, OUT],
        [72, 1],
      ],
    })
    .still(90);
}
