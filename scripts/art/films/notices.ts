import { band, circle, ellipse, move, place, scale, type Art } from '../draw.ts';
import { BACK, Film, HOLD, IN, OUT } from '../film.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';

const page = { width: 480, height: 320, pen: 4 };
const ground = (y: number, rx: number) => ellipse(0, 0, rx, 9, { fill: paint.grey200, line: 0 });

/** The bought card sways and falls flat, tries to get up, and hops to its feet again. */
export function error(): Film {
  const [x, floor] = [240, 284];
  const [fallen, up] = [40, 108];
  const rest = [x, floor - 72] as const;
  const puff = circle(0, 0, 12, { fill: paint.white });
  const film = new Film({ ...page, name: 'error', frames: 132 })
    .draw(ground(0, 190), { name: 'ground', at: [x, floor + 4] })
    .draw(scale(move(things.boughtCard(), 0, -20.5), 4.6), {
      name: 'standing card',
      to: fallen,
      at: [x, floor],
      turn: [
        [6, 0],
        [14, -7],
        [24, 7],
        [31, 0, IN],
        [fallen, -14],
      ],
      size: [
        [31, 1, IN],
        [fallen, [1, 0.5]],
      ],
    })
    .draw(scale(things.lyingCard(), 3.1), {
      name: 'lying card',
      from: fallen,
      to: up,
      at: [
        [fallen, rest],
        [70, rest, OUT],
        [76, [x, rest[1] - 22], IN],
        [82, rest],
        [88, rest, OUT],
        [93, [x, rest[1] - 12], IN],
        [98, rest],
        [101, rest, OUT],
        [up, [x, rest[1] - 60]],
      ],
      turn: [
        [70, 0],
        [76, -7],
        [82, 0],
        [88, 0],
        [93, 5],
        [98, 0],
        [up, -10],
      ],
      size: [
        [fallen, [1.12, 0.78], BACK],
        [50, 1],
        [82, 1],
        [84, [1.06, 0.9], BACK],
        [88, 1],
      ],
    })
    .draw(scale(move(things.boughtCard(), 0, -20.5), 4.6), {
      name: 'risen card',
      from: up,
      at: [
        [up, [x, floor - 46], IN],
        [116, [x, floor]],
      ],
      turn: [
        [up, -8],
        [116, 0],
      ],
      size: [
        [up, [1, 0.7], OUT],
        [116, 1],
        [120, [1.06, 0.92], BACK],
        [128, 1],
      ],
    });
  [-1, 1].forEach((side, index) => {
    film.draw([...puff, ...scale(move(puff, side * 26, 4), 0.7)], {
      name: `dust ${index + 1}`,
      from: fallen,
      to: fallen + 18,
      at: [
        [fallen, [x + side * 140, floor - 16], OUT],
        [fallen + 18, [x + side * 196, floor - 30]],
      ],
      size: [
        [fallen, 0.3, OUT],
        [fallen + 8, 1, IN],
        [fallen + 18, 0],
      ],
    });
  });
  return film.still(60);
}

/** Roadworks: the cone hops, the lamps of the barrier blink in turn. */
export function plot(): Film {
  const film = new Film({ ...page, name: 'plot', frames: 90 })
    .draw(ground(0, 190), { name: 'ground', at: [240, 290] })
    .draw(scale(things.barrier(), 3.7), { name: 'barrier', at: [196, 286] });
  [-1, 1].forEach((side, index) => {
    const lamp = scale(circle(0, 0, 6.5, { fill: paint.sun }), 3.7);
    const off = scale(circle(0, 0, 6.5, { fill: paint.ochre }), 3.7);
    const at = [196 + side * 104, 142] as const;
    const lit = index === 0 ? ([1, 0, 1] as const) : ([0, 1, 0] as const);
    film.draw(off, { name: `lamp ${index + 1}`, at }).draw(lamp, {
      name: `light ${index + 1}`,
      at,
      opacity: [
        [0, lit[0], HOLD],
        [22, lit[1], HOLD],
        [45, lit[2], HOLD],
        [67, lit[1], HOLD],
      ],
    });
  });
  return film
    .draw(scale(things.trafficCone(), 3.7), {
      name: 'cone',
      at: [
        [20, [356, 288], OUT],
        [29, [356, 252], IN],
        [38, [356, 288]],
      ],
      size: [
        [10, 1],
        [18, [1.08, 0.9]],
        [24, [0.95, 1.06]],
        [38, 1],
        [41, [1.1, 0.86], BACK],
        [52, 1],
      ],
      turn: [
        [20, 0],
        [29, 8],
        [38, 0],
      ],
    })
    .still(0);
}

/** The waves reach the cloud one after another, then the line breaks. */
export function connection(): Film {
  const film = new Film({ ...page, name: 'connection', frames: 110 }).draw(
    scale(things.cloud(), 7.6),
    {
      name: 'cloud',
      at: [
        [0, [262, 172]],
        [55, [268, 164]],
        [110, [262, 172]],
      ],
    },
  );
  const [lost, found] = [things.radioWaves(paint.grey200), things.radioWaves(paint.poppy)];
  lost.forEach((wave, index) => {
    const start = 8 + index * 9;
    const options = { parent: 'cloud', at: [-22, 38] as const };
    film.draw(scale(wave, 2.1), { ...options, name: `wave ${index + 1}` });
    film.draw(scale(found[index] ?? [], 2.1), {
      ...options,
      name: `signal ${index + 1}`,
      opacity: [
        [start, 0],
        [start + 3, 1],
        [52, 1],
        [55, 0],
      ],
    });
  });
  const cross: Art = [
    ...circle(0, 0, 34, { fill: paint.poppy }),
    ...band('M-12-12L12 12M12-12L-12 12', 8, paint.white, 0),
  ];
  return film
    .draw(cross, {
      name: 'cross',
      at: [378, 218],
      size: [
        [54, 0, BACK],
        [64, 1],
        [100, 1, IN],
        [108, 0],
      ],
      from: 54,
      to: 108,
    })
    .still(80);
}

/** Two hands take a swing and meet. */
export function highFive(): Film {
  const film = new Film({ ...page, name: 'highFive', frames: 80 });
  const rays = [-72, -36, 0, 36, 72].flatMap((angle) =>
    place(band('M0-122V-150', 9, paint.sun), 0, 0, 1, angle),
  );
  const hands = [
    { name: 'left hand', side: -1, look: things.alex },
    { name: 'right hand', side: 1, look: things.lea },
  ];
  film.draw(rays, {
    name: 'rays',
    at: [240, 174],
    size: [
      [26, 0.6, OUT],
      [36, 1],
    ],
    opacity: [
      [36, 1],
      [46, 0],
    ],
    from: 26,
    to: 46,
  });
  for (const { name, side, look } of hands) {
    film.draw(scale(move(things.openHand(look), 0, -36), 3.4 * side, 3.4), {
      name,
      at: [
        [0, [240 + side * 104, 326]],
        [16, [240 + side * 118, 340], IN],
        [26, [240 + side * 62, 322], OUT],
        [34, [240 + side * 70, 322]],
        [54, [240 + side * 70, 322]],
        [80, [240 + side * 104, 326]],
      ],
      turn: [
        [0, side * 4],
        [16, side * 10, IN],
        [26, side * -12, OUT],
        [34, side * -9],
        [54, side * -9],
        [80, side * 4],
      ],
    });
  }
  return film.still(30);
}
