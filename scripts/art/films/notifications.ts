import { band, ellipse, move, place, rect, scale, type Art, type Point } from '../draw.ts';
import { BACK, Film } from '../film.ts';
import { lettering } from '../lettering.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';

const texts = {
  Fr: [
    ['Votre carte cadeau', 'expire dans 7 jours'],
    ['−10 % dans votre', 'boutique préférée'],
  ],
  En: [
    ['Your gift card', 'expires in 7 days'],
    ['10% off in your', 'favourite shop'],
  ],
} as const;

function message([first, second]: readonly [string, string], icon: Art, tint: string): Art {
  return [
    ...rect(-340, -88, 680, 176, 44, { fill: paint.white }),
    ...rect(-312, -60, 120, 120, 30, { fill: tint, line: 0 }),
    ...move(icon, -252, 0),
    ...move(
      lettering(first, { size: 46, font: 'BricolageGrotesque-Bold', fill: paint.grey900 }),
      -164,
      -10,
    ),
    ...move(lettering(second, { size: 40, font: 'Inter-SemiBold', fill: paint.grey600 }), -164, 44),
  ];
}

/** A bell rings, two messages drop onto the phone and stay; their words follow the language. */
export function notificationsModal(language: keyof typeof texts): Film {
  const [expiry, offer] = texts[language];
  const film = new Film({
    name: `notificationsModal${language}`,
    width: 1080,
    height: 1240,
    frames: 150,
    pen: 4.5,
  });
  const ring = (strength: number, start: number) =>
    [0, 1, -1, 0.8, -0.8, 0.5, -0.5, 0.2, 0].map(
      (side, index) => [start + index * 5, side * strength] as const,
    );
  const icons = [
    scale(things.card(paint.poppy, paint.cream, 46), 1.9),
    move(scale(things.shop(), 1.35), 0, 34),
  ] as const;
  const slide = (start: number, y: number, from: number): readonly (readonly [number, Point])[] => [
    [start, [540, from]],
    [start + 14, [540, y]],
  ];
  film
    .draw(place(things.emblem({ fill: paint.poppy100, line: 0 }), 0, 0, 350, 12), {
      name: 'petals',
      at: [540, 660],
    })
    .draw(ellipse(0, 0, 330, 34, { fill: paint.poppy200, line: 0 }), {
      name: 'shadow',
      at: [540, 1136],
    })
    .draw(scale(things.phone(things.appScreen()), 10.4), { name: 'phone', at: [540, 716] })
    .draw(scale(things.bell.clapper(), 5), {
      name: 'clapper',
      at: [800, 190],
      turn: ring(-26, 6),
    })
    .draw(scale(things.bell.body(), 5), { name: 'bell', at: [800, 190], turn: ring(20, 4) });
  [expiry, offer].forEach((words, index) => {
    const start = 22 + index * 34;
    film.draw(
      message(words, icons[index] ?? [], index === 0 ? paint.poppy100 : paint.sunflower200),
      {
        name: `message ${index + 1}`,
        at: slide(start, 520 + index * 206, 390 + index * 440),
        from: start,
        size: [
          [start, 0.7, BACK],
          [start + 14, 1],
        ],
        opacity: [
          [start, 0],
          [start + 6, 1],
        ],
      },
    );
  });
  const sound = [-1, 1].flatMap((side) => [
    ...band(`M${side * 118} 60Q${side * 138} 100 ${side * 118} 140`, 9, paint.sun),
  ]);
  return film
    .draw(sound, {
      name: 'sound',
      at: [800, 190],
      from: 6,
      to: 46,
      opacity: [
        [6, 0],
        [12, 1],
        [34, 1],
        [46, 0],
      ],
    })
    .still(90);
}
