import { band, circle, ellipse, move, place, scale, type Art } from '../draw.ts';
import { BACK, Film, HOLD, IN, OUT } from '../film.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';

const page = { width: 480, height: 320, pen: 4 };
const ground = (y: number, rx: number) => ellipse(0, 0, rx, 9, { fill: paint.grey200, line: 0 });

/** An ice cream loses its scoop, and gets a new one. */
export function error(): Film {
  const splash = [-1, 1].flatMap((side) => [
    ...circle(side * 74, -6, 7, { fill: paint.coral }),
    ...circle(side * 58, -26, 5, { fill: paint.coral }),
  ]);
  const puddle = ellipse(0, 0, 62, 13, { fill: paint.coral });
  return new Film({ ...page, name: 'error', frames: 120 })
    .draw(ground(0, 190), { name: 'ground', at: [240, 292] })
    .draw(puddle, {
      name: 'puddle',
      at: [334, 286],
      size: [
        [50, [0.3, 0.5], OUT],
        [58, 1],
        [100, 1],
        [110, [1, 0.1]],
      ],
      from: 50,
      to: 110,
    })
    .draw(splash, {
      name: 'splash',
      at: [
        [50, [334, 280], OUT],
        [58, [334, 252], IN],
        [66, [334, 286]],
      ],
      size: [
        [50, 0.3],
        [60, 1],
      ],
      from: 50,
      to: 66,
    })
    .draw(scale(things.iceCream.cone(), 6.2), {
      name: 'cone',
      at: [200, 286],
      turn: [
        [26, 0],
        [36, 12],
        [48, 12, BACK],
        [62, 0],
      ],
    })
    .draw(scale(things.iceCream.scoop(), 6.2), {
      name: 'scoop',
      at: [
        [8, [200, 88], IN],
        [14, [200, 118]],
        [26, [200, 118]],
        [36, [234, 122], IN],
        [50, [334, 280], HOLD],
      ],
      turn: [
        [26, 0],
        [36, 14],
        [50, 96],
      ],
      size: [
        [0, 0, BACK],
        [8, 1, IN],
        [14, [1.1, 0.86], BACK],
        [22, 1],
      ],
      to: 50,
    })
    .still(22);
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
