import {
  circle,
  ellipse,
  line,
  move,
  path,
  place,
  rect,
  scale,
  type Art,
  type Point,
} from '../draw.ts';
import { BACK, Film, HOLD, IN, LINEAR, OUT, type Motion } from '../film.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';

const page = { width: 780, height: 700, pen: 4 };

const petals = (fill: string) => scale(things.emblem({ fill, line: 0 }), 300);

const floor: Art = [...ellipse(0, 0, 340, 26, { fill: paint.purple200, line: 0 })];

const heldCard = place(things.card(paint.poppy, paint.cream, 46), 0, 0, 0.5, -8);

/** A person walks up to a cash machine and holds out the card. */
export function foodStepManCard(): Film {
  const look = things.alex;
  const { behind, front } = things.head(look);
  const [start, arrival, stop] = [0, 66, 130];
  const stride = 11;
  const steps = [0, 1, 2, 3, 4, 5, 6].map((index) => start + index * stride);
  const swing = (side: number): Motion<number> => [
    ...steps.map((frame, index) => [frame, (index % 2 === 0 ? side : -side) * 24] as const),
    [arrival + stride, 0] as const,
  ];
  const bob: Motion<Point> = [
    ...steps.flatMap((frame): [number, Point][] => [
      [frame, [0, 6]],
      [frame + stride / 2, [0, -4]],
    ]),
    [arrival + stride, [0, 0]],
  ];
  const size = 4.4;
  const drawn = (art: Art) => scale(art, size);
  const opacity: Motion<number> = [
    [140, 1],
    [149, 0],
  ];
  return new Film({ ...page, name: 'foodStepManCard', frames: 150 })
    .draw(petals(paint.purple100), { name: 'petals', at: [390, 350], turn: 12 })
    .draw(scale(things.cloud(), 3.6), {
      name: 'cloud',
      at: [
        [0, [170, 130], LINEAR],
        [150, [250, 130]],
      ],
    })
    .draw(floor, { name: 'floor', at: [390, 622] })
    .draw(drawn(things.cashMachine()), { name: 'cash machine', at: [550, 626] })
    .draw(drawn(rect(7, -32.5, 22, 3, 1.5, { fill: paint.mint500, line: 0 })), {
      name: 'slot light',
      at: [550, 626],
      opacity: [
        [84, 0, HOLD],
        [92, 1, HOLD],
        [100, 0, HOLD],
        [108, 1, HOLD],
        [116, 0, HOLD],
        [124, 1, HOLD],
        [132, 0],
      ],
    })
    .carrier({
      name: 'way',
      at: [
        [start, [-70, 624], LINEAR],
        [arrival, [276, 624]],
      ],
    })
    .carrier({ name: 'person', parent: 'way', at: bob })
    .draw(drawn(things.leg(look)), {
      name: 'far leg',
      parent: 'way',
      at: [4 * size, -43 * size],
      turn: swing(1),
      opacity,
    })
    .draw(drawn(things.leg(look)), {
      name: 'near leg',
      parent: 'way',
      at: [-3 * size, -43 * size],
      turn: swing(-1),
      opacity,
    })
    .draw(drawn([...behind, ...things.torso(look), ...front]), {
      name: 'body',
      parent: 'person',
      opacity,
    })
    .draw(drawn([...move(heldCard, 6, 33), ...things.arm([0, 0], [3, 27], 3, look)]), {
      name: 'arm with card',
      parent: 'person',
      at: [-2 * size, -68 * size],
      opacity,
      turn: [
        [start, -14],
        [steps[1] ?? 0, 14],
        [steps[2] ?? 0, -14],
        [steps[3] ?? 0, 14],
        [steps[4] ?? 0, -14],
        [steps[5] ?? 0, 14],
        [arrival, 0],
        [arrival + 18, -82, BACK],
        [stop, -82],
        [stop + 12, 0],
      ],
    })
    .still(100);
}

/** A finger types the four digits. */
export function foodStepCodePin(): Film {
  const film = new Film({ ...page, name: 'foodStepCodePin', frames: 130 })
    .draw(petals(paint.sunflower200), { name: 'petals', at: [390, 350], turn: 12 })
    .draw(
      [
        ...rect(-190, -270, 380, 540, 36, { fill: paint.blue500 }),
        ...rect(150, -268, 38, 536, 20, { fill: paint.blue800, line: 0 }),
        ...rect(-190, -270, 380, 540, 36, {}),
        ...rect(-150, -230, 290, 110, 20, { fill: paint.blue200 }),
      ],
      { name: 'terminal', at: [380, 350] },
    );
  const key = (column: number, row: number): Point => [285 + column * 95, 290 + row * 86];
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
      film.draw(rect(-36, -31, 72, 62, 16, { fill: paint.white }), {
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
    .draw(scale(things.pointingHand(things.lea), 4.2), {
      name: 'hand',
      at: [[0, [520, 560]], ...path, [112, [520, 560]]],
    })
    .still(94);
}

/** The machine gives the card back, and the lock on it springs open. */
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
        ...path('M-250-150H250V40a36 36 0 0 1-36 36H-214a36 36 0 0 1-36-36Z', {
          fill: paint.purple500,
        }),
        ...path('M214 76a36 36 0 0 0 36-36V-150H210V76Z', { fill: paint.purple700, line: 0 }),
        ...path('M-250-150H250V40a36 36 0 0 1-36 36H-214a36 36 0 0 1-36-36Z', {}),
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
        [114, [390, 360], IN],
        [126, [390, -36]],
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
      at: [536, 470],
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
      at: [536, 470],
      from: 62,
      size: [
        [62, 1.16, OUT],
        [72, 1],
        [112, 1, IN],
        [120, 0],
      ],
    })
    .still(90);
}
