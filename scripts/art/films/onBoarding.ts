import { ellipse, move, rect, scale, type Art, type Point } from '../draw.ts';
import { BACK, EASE, Film, IN, OUT, type Motion } from '../film.ts';
import { lettering } from '../lettering.ts';
import { paint } from '../paint.ts';
import * as things from '../things/index.ts';
import { thick } from '../thick.ts';

const texts = {
  Fr: {
    welcome: 'Tous vos avantages\ndans une seule app',
    cards: 'Vos cartes cadeaux,\ntout de suite',
    lunch: 'Déjeunez\noù vous voulez',
    outings: 'Sortez toute l’année\nà petit prix',
  },
  En: {
    welcome: 'All your benefits\nin one app',
    cards: 'Your gift cards,\nright away',
    lunch: 'Have lunch\nwherever you like',
    outings: 'Go out all year\nfor less',
  },
} as const;

interface Scene {
  name: string;
  from: number;
  to: number;
}

const MIDDLE: Point = [540, 1169];

/** The next scene's colour opens like a flower over the one before. */
function backdrop(film: Film, { name, from, to }: Scene, color: string, light: string) {
  const petal = (fill: string) => things.emblem({ fill, line: 0 });
  film.draw(scale(petal(color), 2500), {
    name: `${name} ground`,
    from,
    to,
    at: MIDDLE,
    size: [
      [from, 0, EASE],
      [from + 18, 1],
    ],
    turn: [
      [from, -60],
      [from + 18, 0],
    ],
  });
  film.draw(scale(petal(light), 680), {
    name: `${name} light`,
    from: from + 8,
    to,
    at: [540, 1330],
    size: [
      [from + 8, 0.2, OUT],
      [from + 30, 1],
    ],
    turn: [
      [from, -20],
      [to, 40],
    ],
  });
}

/** The longest line just fits. */
const TITLE_SIZE = 92;

function title(film: Film, { name, from, to }: Scene, text: string) {
  text.split('\n').forEach((words, index) => {
    const y = 500 + index * TITLE_SIZE * 1.1;
    const start = from + 10 + index * 4;
    film.draw(lettering(words, { size: TITLE_SIZE, align: 'center', fill: paint.white }), {
      name: `${name} words ${index + 1}`,
      from: start,
      to,
      at: [
        [start, [540, y + 70], OUT],
        [start + 14, [540, y]],
        [to - 12, [540, y], IN],
        [to, [540, y - 60]],
      ],
      opacity: [
        [start, 0],
        [start + 8, 1],
        [to - 10, 1],
        [to - 1, 0],
      ],
    });
  });
}

interface Entrance {
  name: string;
  art: Art;
  at: Point;
  size: number;
  start: number;
  /** Offset from which it enters; without it, the object grows out of the ground. */
  by?: Point;
  lean?: number;
  /** Rotation on entry, in degrees relative to `lean`. */
  spin?: number;
}

/** Objects land one after another, breathe, and leave together. */
function enter(
  film: Film,
  { to }: Scene,
  { name, art, at, size, start, by, lean = 0, spin = -10 }: Entrance,
) {
  const leave = to - 11;
  const away: Point = [at[0], at[1] + 90];
  const land: Motion<Point> = by
    ? [
        [start, [at[0] + by[0], at[1] + by[1]], OUT],
        [start + 14, at],
        [leave, at, IN],
        [to, away],
      ]
    : [
        [leave, at, IN],
        [to, away],
      ];
  film.picture(scale(art, size), {
    name,
    from: start,
    to,
    at: land,
    size: by
      ? [
          [start + 10, 1, OUT],
          [start + 14, [1.06, 0.93], BACK],
          [start + 22, 1],
          [leave, 1, IN],
          [to, 0.2],
        ]
      : [
          [start, 0, BACK],
          [start + 12, 1],
          [leave, 1, IN],
          [to, 0.2],
        ],
    turn: [
      [start, lean + spin, OUT],
      [start + 16, lean],
      [Math.round((start + to) / 2), lean + 3],
      [leave, lean],
    ],
    opacity: [
      [to - 5, 1],
      [to, 0],
    ],
  });
}

const ground = (film: Film, { name, from, to }: Scene, color: string) =>
  film.draw(ellipse(0, 0, 430, 56, { fill: color, line: 0 }), {
    name: `${name} shadow`,
    from: from + 14,
    to,
    at: [540, 1756],
    size: [
      [from + 14, 0, OUT],
      [from + 26, 1],
      [to - 8, 1, IN],
      [to, 0],
    ],
  });

const solid = (color: string, stripe: string, side: string) =>
  thick(things.card(color, stripe, 60), 1.5, 2, side);

const blueGift = { top: paint.blue200, left: paint.blue500, right: paint.blue800 };

/** An object that is there from the first frame: it hops once, and leaves with the others. */
function stand(film: Film, { to }: Scene, { name, art, at, size, start, lean = 0 }: Entrance) {
  const leave = to - 11;
  film.picture(scale(art, size), {
    name,
    to,
    at: [
      [start, at, OUT],
      [start + 7, [at[0], at[1] - 70], IN],
      [start + 14, at],
      [leave, at, IN],
      [to, [at[0], at[1] + 90]],
    ],
    size: [
      [start + 12, 1, OUT],
      [start + 15, [1.06, 0.93], BACK],
      [start + 22, 1],
      [leave, 1, IN],
      [to, 0.2],
    ],
    turn: [
      [start, lean],
      [start + 7, lean + 8],
      [start + 14, lean],
    ],
    opacity: [
      [to - 5, 1],
      [to, 0],
    ],
  });
}

/** Its first frame stands still for a while before the film begins: everything is there already. */
function welcomeScene(film: Film, text: string) {
  const scene = { name: 'welcome', from: 0, to: 103 };
  film.draw(rect(0, 0, 1080, 2338, 0, { fill: paint.poppy, line: 0 }), {
    name: 'welcome ground',
    to: 122,
  });
  film.draw(scale(things.emblem({ fill: '#EE5F5B', line: 0 }), 680), {
    name: 'welcome light',
    to: 122,
    at: [540, 1330],
    turn: [
      [0, 0],
      [122, 50],
    ],
  });
  const size = 6.2;
  const centre: Point = [540, 1120];
  const leave: Motion<number> = [
    [94, 1],
    [102, 0],
  ];
  const { letters, dot } = things.wordmarkParts(paint.white);
  letters.forEach((letter, index) =>
    film.draw(scale(letter, size), {
      name: `letter ${index + 1}`,
      to: scene.to,
      at: centre,
      opacity: leave,
    }),
  );
  film.draw(scale(things.emblem({ fill: paint.white, line: 0 }), dot.size * size), {
    name: 'emblem',
    to: scene.to,
    at: [centre[0] + dot.at[0] * size, centre[1] + dot.at[1] * size],
    size: [
      [4, 1, BACK],
      [14, 1.5, BACK],
      [28, 1],
    ],
    turn: [
      [4, 0],
      [28, 180],
    ],
    opacity: leave,
  });
  text.split('\n').forEach((words, index) =>
    film.draw(lettering(words, { size: TITLE_SIZE, align: 'center', fill: paint.white }), {
      name: `welcome words ${index + 1}`,
      to: scene.to,
      at: [540, 500 + index * TITLE_SIZE * 1.1],
      opacity: leave,
    }),
  );
  const around: readonly Omit<Entrance, 'start'>[] = [
    { name: 'gift', art: things.giftBox(), at: [850, 1590], size: 5 },
    { name: 'bowl', art: things.noodleBowl(), at: [250, 1600], size: 5 },
    {
      name: 'ticket',
      art: things.ticket(paint.sun, paint.poppy),
      at: [856, 860],
      size: 5,
      lean: 14,
    },
    { name: 'ball', art: things.football(18), at: [226, 870], size: 5.4 },
    { name: 'bag', art: things.shoppingBag(), at: [560, 1720], size: 4.8 },
  ];
  around.forEach((one, index) => stand(film, scene, { ...one, start: 10 + index * 9 }));
}

function cardsScene(film: Film, text: string) {
  const scene = { name: 'cards', from: 100, to: 214 };
  backdrop(film, { ...scene, to: 232 }, paint.purple500, '#6650E6');
  ground(film, scene, '#4229B9');
  title(film, scene, text);
  const cards = [
    {
      name: 'sun card',
      art: solid(paint.sun, paint.white, paint.ochre),
      at: [236, 1050],
      lean: -20,
    },
    {
      name: 'blue card',
      art: solid(paint.blue500, paint.white, paint.blue800),
      at: [540, 950],
      lean: 8,
    },
  ] as const;
  cards.forEach(({ at, ...one }, index) => {
    const by: Point = [420 - at[0], 1300 - at[1]];
    enter(film, scene, { ...one, at, by, size: 6.4, start: 134 + index * 7 });
  });
  enter(film, scene, {
    name: 'phone',
    art: things.phone(things.appScreen()),
    at: [420, 1350],
    size: 10,
    start: 114,
    by: [0, 1100],
    lean: -5,
  });
  enter(film, scene, {
    name: 'alex',
    art: things.person(things.alex, { left: [-17, -110], right: [17, -110] }),
    at: [800, 1768],
    size: 6.2,
    start: 148,
    by: [600, 0],
    spin: 8,
  });
  enter(film, scene, {
    name: 'blue gift',
    art: things.giftBox({ ...things.redGift, ...blueGift }),
    at: [800, 1120],
    size: 5.8,
    start: 162,
  });
}

function lunchScene(film: Film, text: string) {
  const scene = { name: 'lunch', from: 210, to: 333 };
  backdrop(film, { ...scene, to: 350 }, '#1F7C69', '#2D8F7B');
  ground(film, scene, '#135E4F');
  title(film, scene, text);
  const table = [
    { name: 'bakery bag', art: things.bakeryBag(), at: [214, 1742], size: 8.8, by: [-600, 0] },
    { name: 'drink', art: things.drink(), at: [892, 1748], size: 8, by: [600, 0] },
    { name: 'lunch bowl', art: things.noodleBowl(), at: [540, 1768], size: 9.6 },
  ] as const;
  table.forEach((one, index) => enter(film, scene, { ...one, start: 226 + index * 7 }));
  enter(film, scene, {
    name: 'terminal',
    art: things.terminal(4),
    at: [748, 1070],
    size: 8,
    start: 252,
    lean: 8,
  });
  const [away, there]: [Point, Point] = [
    [330, 1130],
    [500, 1090],
  ];
  film.picture(scale(solid(paint.poppy, paint.cream, paint.wine), 6.6), {
    name: 'meal card',
    from: 264,
    to: scene.to,
    at: [
      [264, [-300, 1250], OUT],
      [278, away],
      [284, away],
      [292, there],
      [298, there],
      [310, away],
      [322, away, IN],
      [333, [away[0], away[1] + 90]],
    ],
    turn: [
      [264, -30, OUT],
      [278, -12],
      [284, -12],
      [292, -4],
      [298, -4],
      [310, -12],
    ],
    size: [
      [322, 1, IN],
      [333, 0.2],
    ],
    opacity: [
      [328, 1],
      [333, 0],
    ],
  });
  enter(film, scene, { name: 'paid', art: things.tick(14), at: [876, 880], size: 6.4, start: 293 });
}

function outingsScene(film: Film, text: string) {
  const scene = { name: 'outings', from: 330, to: 480 };
  backdrop(film, scene, paint.indigo600, '#4379CB');
  ground(film, scene, '#25559C');
  title(film, { ...scene, to: 470 }, text);
  const scenery = [
    { name: 'parasol', art: move(things.parasol(), 0, -34), at: [762, 1742], size: 10.6 },
    { name: 'suitcase', art: things.suitcase(), at: [880, 1776], size: 7.4, by: [600, 0] },
    {
      name: 'sam',
      art: things.person(things.sam, { left: [-24, -96], right: [23, -40] }),
      at: [290, 1768],
      size: 6,
      by: [-600, 0],
    },
    {
      name: 'football',
      art: things.football(19),
      at: [556, 1700],
      size: 4.6,
      by: [-900, 0],
      spin: -420,
    },
    {
      name: 'raised ticket',
      art: things.ticket(paint.sun, paint.poppy),
      at: [146, 1090],
      size: 5.4,
      lean: -16,
    },
    {
      name: 'price tag',
      art: things.percentTag(),
      at: [880, 900],
      size: 4.4,
      lean: 12,
    },
  ] as const;
  scenery.forEach((one, index) =>
    enter(film, { ...scene, to: 472 }, { ...one, start: 346 + index * 8 }),
  );
  film.draw(scale(things.emblem({ fill: paint.poppy, line: 0 }), 2500), {
    name: 'closing ground',
    from: 454,
    at: MIDDLE,
    size: [
      [454, 0],
      [472, 1],
    ],
    turn: [
      [454, -60],
      [472, 0],
    ],
  });
  film.draw(scale(things.emblem({ fill: paint.white, line: 0 }), 200), {
    name: 'closing emblem',
    from: 462,
    at: MIDDLE,
    size: [
      [462, 0, BACK],
      [476, 1],
    ],
  });
}

/** What the app is for, told in four scenes; the words follow the language. */
export function onBoarding(language: keyof typeof texts): Film {
  const film = new Film({
    name: `onBoarding${language}`,
    width: 1080,
    height: 2338,
    frames: 480,
    version: '4.8.0',
    pen: 4.5,
  });
  const words = texts[language];
  welcomeScene(film, words.welcome);
  cardsScene(film, words.cards);
  lunchScene(film, words.lunch);
  outingsScene(film, words.outings);
  return film.still(84).still(190).still(310).still(430);
}
