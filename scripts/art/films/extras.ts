import { band, circle, merge, line, move, path, rect, scale, type Art } from '../draw.ts';
import { BACK, Film, IN, LINEAR, OUT } from '../film.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';
import { walk } from './walker.ts';

/** Somebody pushes a trolley past the shops of a street that never ends. */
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

/** A thumb goes up: the purchase is done. */
export function purchaseSuccess(): Film {
  const { skin, top, topShade } = things.lea;
  const finger = (y: number) => band(`M4 ${y}H26`, 12, skin);
  const fist = merge(
    [
      ...rect(-14, -22, 34, 46, 10, { fill: skin }),
      ...path('M-12-14C-4-22-2-30-2-42C-2-50 10-50 11-41C12-34 10-26 8-20V0H-12Z', { fill: skin }),
      ...finger(-15),
      ...finger(-4),
      ...finger(7),
      ...band('M4 17H22', 11, skin),
    ],
    skin,
  );
  const hand = [
    ...rect(-62, -16, 46, 36, 4, { fill: top }),
    ...rect(-62, 10, 46, 10, 4, { fill: topShade, line: 0 }),
    ...rect(-62, -16, 46, 36, 4, {}),
    ...rect(-24, -20, 12, 44, 5, { fill: paint.cream }),
    ...fist,
    ...line('M10-9.500H29M10 1.500H29M10 12H27', 1),
  ];
  const film = new Film({ name: 'purchaseSuccess', width: 800, height: 800, frames: 120, pen: 5 })
    .draw(scale(things.emblem({ fill: paint.mint200, line: 0 }), 330), {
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
    })
    .draw(scale(hand, 5.4), {
      name: 'thumb',
      at: [
        [8, [430, 620], BACK],
        [26, [430, 430]],
      ],
      turn: [
        [8, 50, BACK],
        [26, -6],
        [60, -6],
        [68, -16],
        [78, -6],
      ],
      size: [
        [8, 0, BACK],
        [24, 1],
      ],
    });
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
      from: 22,
      to: 74,
      at: [
        [22, at(170), OUT],
        [48, at(325)],
        [74, [at(335)[0], at(335)[1] + 40]],
      ],
      turn: [
        [22, 0],
        [74, 200],
      ],
      size: [
        [22, 0.2, OUT],
        [34, 1],
        [56, 1, IN],
        [74, 0],
      ],
    });
  }
  return film.still(50);
}

/** The partner's page is ready. The layers are painted by name where it is shown. */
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
