import { circle, move, path, place, rect, scale, type Art } from '../draw.ts';
import { BACK, Film, HOLD, IN, OUT } from '../film.ts';
import { lettering } from '../lettering.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';
import { thick } from '../thick.ts';

const tip = (name: string, frames = 90) =>
  new Film({ name, width: 256, height: 256, frames, pen: 4 });

const digits = (film: Film, starts: readonly number[], size: number, x: number, y: number) => {
  starts.forEach((start, index) => {
    film.draw(circle(0, 0, 2.1 * size, { fill: paint.grey900, line: 0 }), {
      name: `digit ${index + 1}`,
      at: [x + (index - 1.5) * 5 * size, y],
      size: [
        [start, 0, BACK],
        [start + 5, 1],
        [80, 1, IN],
        [87, 0],
      ],
      from: start,
      to: 87,
    });
  });
};

/** The trolley rolls along and a present pops up in it. */
export function multiCarouselCaddie(): Film {
  const [body, wheels] = [things.trolley().slice(0, -4), things.trolley().slice(-4)];
  return tip('multiCarouselCaddie')
    .carrier({
      name: 'trolley',
      at: [
        [0, [134, 228]],
        [45, [146, 228]],
        [90, [134, 228]],
      ],
    })
    .draw(scale(things.giftBox(things.redGift, 17, 11), 3.4), {
      name: 'gift',
      parent: 'trolley',
      at: [
        [10, [10, -74], OUT],
        [20, [10, -96], IN],
        [28, [10, -78]],
        [80, [10, -78], IN],
        [88, [10, -74]],
      ],
      size: [
        [10, 0.2, OUT],
        [20, 1],
        [28, [1.06, 0.92], BACK],
        [36, 1],
        [80, 1, IN],
        [88, 0.2],
      ],
      from: 10,
      to: 88,
    })
    .draw(scale(body, 3.7), { name: 'basket', parent: 'trolley' })
    .draw(scale(wheels, 3.7), { name: 'wheels', parent: 'trolley' })
    .still(40);
}

/** One says an amount, the other agrees. */
export function multiCarouselDialog(): Film {
  const bubble = (fill: string) =>
    path(
      'M-66-44H66a20 20 0 0 1 20 20V14a20 20 0 0 1-20 20H-30L-54 58V34H-66a20 20 0 0 1-20-20V-24a20 20 0 0 1 20-20Z',
      {
        fill,
      },
    );
  const euro = lettering('€', { size: 66, align: 'center', fill: paint.white });
  return tip('multiCarouselDialog')
    .draw([...scale(bubble(paint.poppy), 0.98), ...move(euro, 0, 18)], {
      name: 'question',
      at: [44, 142],
      pivot: [-54, 58],
      size: [
        [4, 0, BACK],
        [16, 1],
        [80, 1, IN],
        [88, 0],
      ],
      turn: [
        [4, -14, BACK],
        [20, 0],
      ],
    })
    .draw([...scale(bubble(paint.white), -0.82, 0.82), ...scale(things.tick(12), 2)], {
      name: 'answer',
      at: [214, 236],
      pivot: [44, 48],
      size: [
        [28, 0, BACK],
        [40, 1],
        [80, 1, IN],
        [88, 0],
      ],
      turn: [
        [28, 14, BACK],
        [44, 0],
      ],
    })
    .still(60);
}

/** The card sits in the terminal, the code is typed. */
export function multiCarouselNoContact(): Film {
  const film = tip('multiCarouselNoContact')
    .draw(scale(things.card(paint.coral, paint.cream, 34), 4), { name: 'card', at: [124, 202] })
    .draw(scale(things.terminal(), 3.5), { name: 'terminal', at: [122, 100] });
  digits(film, [14, 24, 34, 44], 3.5, 122, 54.5);
  return film
    .draw(scale(things.tick(9), 3.4), {
      name: 'tick',
      at: [192, 40],
      size: [
        [54, 0, BACK],
        [64, 1],
        [80, 1, IN],
        [87, 0],
      ],
      from: 54,
      to: 87,
    })
    .still(70);
}

/** The card slides into the terminal. */
export function foodCarouselCardReader(): Film {
  const card: Art = [
    ...rect(-12, 0, 24, 38, 3.5, { fill: paint.poppy }),
    ...rect(-5, 6, 10, 8, 2, { fill: paint.sun }),
    ...place(things.emblem({ fill: paint.cream, line: 0 }), 0, 28, 4.5),
  ];
  const film = tip('foodCarouselCardReader')
    .draw(scale(card, 3.1), {
      name: 'card',
      at: [
        [8, [124, 134]],
        [28, [124, 90]],
        [76, [124, 90]],
        [90, [124, 134]],
      ],
    })
    .draw(scale(things.terminal(), 2.8), { name: 'terminal', at: [122, 78] });
  digits(film, [36, 43, 50, 57], 2.8, 122, 41.6);
  return film.still(66);
}

/** The card only comes near: waves do the rest. */
export function foodCarouselNoContact(): Film {
  const film = tip('foodCarouselNoContact').draw(scale(things.terminal('none'), 3.7), {
    name: 'terminal',
    at: [154, 116],
  });
  things.waves(3, paint.grey900).forEach((wave, index) => {
    const start = 26 + index * 6;
    film.draw(scale(wave, 1.35), {
      name: `wave ${index + 1}`,
      at: [140, 68],
      turn: 90,
      opacity: [
        [start, 0.15],
        [start + 4, 1],
        [68, 1],
        [74, 0.15],
      ],
    });
  });
  const card = thick(things.card(paint.poppy, paint.cream, 46), 1, 1.5, paint.wine);
  return film
    .draw(scale(card, 2.7), {
      name: 'card',
      at: [
        [0, [78, 192]],
        [22, [92, 178]],
        [66, [92, 178]],
        [90, [78, 192]],
      ],
      turn: [
        [0, -20],
        [22, -10],
        [66, -10],
        [90, -20],
      ],
    })
    .still(50);
}

/** The gauge fills up to 25 euros and stops there. */
export function foodCarousel25Euros(): Film {
  const number = [
    ...lettering('25', { size: 96, align: 'center', fill: paint.grey900 }),
    ...move(lettering('€', { size: 52, align: 'center', fill: paint.poppy }), 0, 48),
  ];
  return tip('foodCarousel25Euros')
    .draw(circle(0, 0, 100, { ink: paint.grey900, line: 7.6 }), { name: 'edge', at: [128, 128] })
    .draw(circle(0, 0, 100, { fill: paint.butter, ink: paint.white, line: 5.6 }), {
      name: 'coin',
      at: [128, 128],
    })
    .draw(circle(0, 0, 100, { ink: paint.poppy, line: 5.6 }), {
      name: 'gauge',
      at: [128, 128],
      drawn: [
        [6, 0],
        [48, 1],
      ],
      opacity: [
        [0, 0, HOLD],
        [6, 1],
        [80, 1],
        [88, 0],
      ],
    })
    .draw(number, {
      name: 'amount',
      at: [128, 144],
      pivot: [0, 0],
      size: [
        [46, 1, OUT],
        [52, 1.14, BACK],
        [62, 1],
      ],
    })
    .still(60);
}
