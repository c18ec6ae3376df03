import { circle, line, move, rect, scale, type Art } from '../draw.ts';
import { BACK, Film, IN, LINEAR, OUT } from '../film.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';
import { walk } from './walker.ts';

/** A person pushes a trolley past the shops of an endless street. */
export function offerWallLoading(): Film {
  const frames = 120;
  const block = 720;
  const shops: readonly [Art, number][] = [
    [things.shop(paint.blue500), 3.4],
    [things.plant(), 2.2],
    [things.shop(paint.sun), 2.8],
    [things.plant(), 1.7],
  ];
  const street = [0, 1, 2].flatMap((round) =>
    shops.flatMap(([art, size], index) => {
      const x = round * block + ([120, 268, 440, 600][index] ?? 0);
      return move(scale(art, size), x, 0);
    }),
  );
  const wheel = [
    ...circle(0, 0, 4.5, { fill: paint.grey800 }),
    ...line('M-4 0H4M0-4V4', 1, paint.white),
  ];
  const look = things.sam;
  const size = 2.3;
  const arms = scale(things.arm([0, 0], [25, 12], 3, look), size);
  const film = new Film({ name: 'offerWallLoading', width: 720, height: 360, frames, pen: 3 })
    .draw(scale(things.cloud(), 3), {
      name: 'cloud',
      at: [
        [0, [150, 66], LINEAR],
        [frames, [110, 66]],
      ],
      opacity: [
        [0, 0],
        [14, 1],
        [frames - 14, 1],
        [frames, 0],
      ],
    })
    .draw(street, {
      name: 'street',
      at: [
        [0, [0, 300], LINEAR],
        [frames, [-block, 300]],
      ],
    })
    .draw(rect(0, 0, 720, 60, 0, { fill: paint.grey100, line: 0 }), { name: 'road', at: [0, 301] })
    .draw(arms, { name: 'far arm', parent: 'upper body', at: [6 * size, -64 * size] });
  const steps = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((step) => step * 12);
  walk(film, { look, size, steps, at: [262, 338] })
    .carrier({
      name: 'trolley',
      at: steps.map((frame, index) => [frame, [420, index % 2 ? 336 : 338]] as const),
    })
    .draw(scale(things.giftBox(things.redGift, 15, 10), 3), {
      name: 'gift',
      parent: 'trolley',
      at: [6, -70],
    })
    .draw(scale(things.trolley().slice(0, -4), 3), { name: 'basket', parent: 'trolley' });
  [-9, 15].forEach((x, index) => {
    film.draw(scale(wheel, 3), {
      name: `wheel ${index + 1}`,
      parent: 'trolley',
      at: [x * 3, -12],
      turn: [
        [0, 0, LINEAR],
        [frames, 1440],
      ],
    });
  });
  return film
    .draw(arms, { name: 'near arm', parent: 'upper body', at: [-2 * size, -62 * size] })
    .still(0);
}

/** The bought card is handed over: one hand brings it, another takes it. */
export function purchaseSuccess(): Film {
  const size = 4.9;
  const grip = 3.7;
  const film = new Film({ name: 'purchaseSuccess', width: 800, height: 800, frames: 120, pen: 5 });
  film.draw(scale(things.emblem({ fill: paint.mint200, line: 0 }), 330), {
    name: 'petals',
    at: [400, 400],
    size: [
      [0, 0, BACK],
      [18, 1],
    ],
    turn: [
      [0, -60, OUT],
      [40, 12],
      [120, 24],
    ],
  });
  throwConfetti(film, 46);
  return film
    .carrier({
      name: 'gift',
      at: [
        [4, [600, 470], OUT],
        [24, [400, 400]],
        [46, [400, 400]],
        [60, [470, 360], BACK],
        [74, [470, 388]],
      ],
      turn: [
        [4, 24, OUT],
        [24, 3],
        [46, 3],
        [60, -10, BACK],
        [74, -7],
      ],
      size: [
        [4, 0, BACK],
        [22, 1],
        [46, 1],
        [60, 1.16],
      ],
    })
    .draw(scale(things.boughtCard(), size), { name: 'card', parent: 'gift' })
    .draw(scale(things.holdingHand(things.alex), grip), {
      name: 'giver',
      parent: 'gift',
      at: [
        [42, [30 * size, 4 * size], IN],
        [58, [54 * size, 10 * size]],
      ],
      size: [
        [42, 1, IN],
        [58, 0],
      ],
      to: 58,
    })
    .draw(scale(things.holdingHand(things.lea), -grip, grip), {
      name: 'taker',
      parent: 'gift',
      at: [
        [20, [-54 * size, 12 * size], OUT],
        [36, [-30 * size, 5 * size]],
      ],
      size: [
        [20, 0, OUT],
        [34, 1],
      ],
      from: 20,
    })
    .still(40)
    .still(100);
}

function throwConfetti(film: Film, start: number) {
  const tints = [paint.sun, paint.poppy, paint.blue500, paint.pink500, paint.mint500, paint.coral];
  for (let index = 0; index < 12; index += 1) {
    const angle = (index / 12) * 2 * Math.PI;
    const at = (r: number) => [400 + Math.cos(angle) * r, 400 + Math.sin(angle) * r] as const;
    const bit =
      index % 2 === 0
        ? circle(0, 0, 15, { fill: tints[index % 6] })
        : rect(-20, -9, 40, 18, 9, { fill: tints[index % 6] });
    film.draw(bit, {
      name: `confetti ${index + 1}`,
      from: start,
      to: start + 52,
      at: [
        [start, at(170), OUT],
        [start + 26, at(325)],
        [start + 52, [at(335)[0], at(335)[1] + 40]],
      ],
      turn: [
        [start, 0],
        [start + 52, 200],
      ],
      size: [
        [start, 0.2, OUT],
        [start + 12, 1],
        [start + 34, 1, IN],
        [start + 52, 0],
      ],
    });
  }
}

/** The partner's page is ready. The screen that shows it recolours the layers by name. */
export function partnershipSuccess(): Film {
  return new Film({
    name: 'partnershipSuccess',
    width: 32,
    height: 32,
    frames: 36,
    rate: 24,
    pen: 3,
  })
    .draw(circle(0, 0, 12, { ink: '#FFFFFF' }), { name: 'Calque de forme 7', at: [16, 16] })
    .draw(circle(0, 0, 12, { ink: '#FFFFFF' }), {
      name: 'Calque de forme 8',
      at: [16, 16],
      drawn: [
        [0, 0],
        [14, 1],
      ],
    })
    .draw(line('M-5 .500L-1.5 4L5.5-3.5', 1, '#FFFFFF'), {
      name: 'Calque de forme 4',
      at: [16, 16],
      drawn: [
        [12, 0],
        [22, 1],
      ],
      size: [
        [20, 1, OUT],
        [25, 1.2],
        [31, 1],
      ],
      from: 12,
    })
    .still(34);
}
