/** Small pictures that stand beside a text, in the quiet tones of the page around them. */
import {
  INK,
  frameOf,
  circle,
  ellipse,
  facingLeft,
  iso,
  mono,
  line,
  move,
  path,
  place,
  poly,
  rect,
  scale,
  turn,
  type Art,
} from './draw.ts';
import { lettering } from './lettering.ts';
import { markup } from './markup.ts';
import { paint } from './paint.ts';
import * as things from './things/index.ts';

interface Spot {
  width: number;
  height: number;
  art: Art;
  pen?: number;
}

/** Scales a drawing to fit a box, and centres it. */
function fit(art: Art, width: number, height: number, pen = 0.8): Art {
  // Scaled up to measure it, as `frameOf` rounds to whole units.
  const frame = frameOf(scale(art, 20), 0);
  const size = 20 * Math.min((width - 2 * pen) / frame.width, (height - 2 * pen) / frame.height);
  const [x, y] = [frame.left + frame.width / 2, frame.top + frame.height / 2];
  return move(scale(art, size), width / 2 - (x / 20) * size, height / 2 - (y / 20) * size);
}

const DISABLED = '#666666';
const GREY = '#7A8085';

/** The grants' own pictures, and the same greyed out. */
const grants: Record<string, Art> = {
  giftEndowmentIcon: things.giftBox(),
  cultureEndowmentIcon: [
    ...things.book({ cover: paint.white, spine: paint.poppy, edge: paint.white }, 34, 26, 9),
    ...move(
      things.book({ cover: paint.white, spine: paint.sun, edge: paint.white }, 32, 24, 8),
      1,
      -10,
    ),
    ...move(
      things.book({ cover: paint.white, spine: paint.poppy, edge: paint.white }, 33, 25, 8),
      0,
      -19,
    ),
  ],
  ticketsIcon: [
    ...turn(things.ticket(paint.sun, paint.grey800, 40, 22), 24),
    ...turn(things.ticket(paint.white, paint.grey800, 40, 22), -10),
  ],
  reimbursementIcon: [
    ...circle(0, 0, 20, { fill: paint.white }),
    ...move(lettering('€', { size: 32, align: 'center', fill: paint.grey800 }), 0, 11),
    ...place(things.arrowDown(), 18, 30, 0.72),
  ],
  holidayVouchersIcon: things.parasol(),
  otherGrantIcon: [0, 1, 2].flatMap((index) =>
    move(
      facingLeft(things.card(index === 1 ? paint.sun : paint.white, paint.grey800, 34)),
      index * -11,
      index * 7,
    ),
  ),
  anyGrantIcon: things.standingEmblem(20),
};

const emptySpot = (art: Art, keep: readonly string[] = []): Spot => ({
  width: 97,
  height: 96,
  pen: 1.1,
  art: [...ellipse(48.5, 86, 38, 6, { fill: paint.grey100, line: 0 }), ...mono(art, GREY, keep)],
});

/** Beside an amount of the history, on a ground of its own. */
const received = (art: Art): Spot => ({
  width: 48,
  height: 48,
  art: move(fit(art, 34, 34), 7, 7),
});

const hourglass = things.hourglass();
const smallCard = things.card(paint.white, paint.grey800, 46);

const stopwatch: Art = [
  ...rect(-3, -20, 6, 6, 1.5, { fill: paint.poppy }),
  ...circle(0, 0, 15, { fill: paint.poppy }),
  ...circle(0, 0, 11, { fill: paint.white }),
  ...line('M0-7.500V0L4.5 3', 2.4),
];

const parcel: Art = [
  ...poly([iso(-30, 0, 0), iso(0, 0, 0), iso(0, 0, 22), iso(-30, 0, 22)], { fill: paint.peach }),
  ...poly([iso(0, 0, 0), iso(0, -30, 0), iso(0, -30, 22), iso(0, 0, 22)], { fill: paint.ochre }),
  ...poly([iso(-30, -30, 22), iso(0, -30, 22), iso(0, 0, 22), iso(-30, 0, 22)], {
    fill: paint.cream,
  }),
  ...poly([iso(-19, -30, 22), iso(-11, -30, 22), iso(-11, 0, 22), iso(-19, 0, 22)], {
    fill: paint.butter,
  }),
  ...poly([iso(-19, 0, 14), iso(-11, 0, 14), iso(-11, 0, 22), iso(-19, 0, 22)], {
    fill: paint.sun,
  }),
];

const envelope: Art = [
  ...rect(-26, -17, 52, 34, 4, { fill: paint.white }),
  ...line('M-25-14L0 4L25-14'),
];

const bubble = (fill: string): Art =>
  path(
    'M-20-14H20a6 6 0 0 1 6 6V6a6 6 0 0 1-6 6H-8L-16 20V12H-20a6 6 0 0 1-6-6V-8a6 6 0 0 1 6-6Z',
    { fill },
  );

const viewfinder: Art = line(
  'M-30-14V-20a5 5 0 0 1 5-5H-18M18-25H25a5 5 0 0 1 5 5V-14M30 14V20a5 5 0 0 1-5 5H18M-18 25H-25a5 5 0 0 1-5-5V14',
  3,
  paint.poppy,
);

const scan = (width: number, card: Art): Spot => ({
  width,
  height: 80,
  pen: 1,
  art: place(
    [...turn(card, -8), ...viewfinder, ...line('M-24 0H24', 2, paint.poppy)],
    width / 2,
    40,
    1.05,
  ),
});

const calendar: Art = [
  ...rect(-14, -12, 28, 26, 4, { fill: paint.white }),
  ...path('M-14-4V-8a4 4 0 0 1 4-4H10a4 4 0 0 1 4 4V-4Z', { fill: paint.poppy }),
  ...line('M-7-15V-9M7-15V-9', 2),
  ...[-7, 0, 7].flatMap((x) => circle(x, 2, 1.6, { fill: paint.grey400, line: 0 })),
  ...circle(-7, 8.5, 1.6, { fill: paint.grey400, line: 0 }),
  ...circle(0, 8.5, 2.6, { fill: paint.poppy, line: 0 }),
];

const recolor = (art: Art, from: string, to: string): Art =>
  art.map((shape) => ({
    ...shape,
    ...(shape.fill === from ? { fill: to } : {}),
    ...(shape.stroke?.color === from ? { stroke: { ...shape.stroke, color: to } } : {}),
  }));

const redCloud = recolor(things.cloud(), paint.white, paint.coral);
const darkArrow = recolor(
  recolor(things.arrowDown(), paint.sun, paint.grey800),
  paint.ochre,
  paint.grey600,
);

/** A white card with a red sign for what has happened to it. */
const cardWith = (sign: Art): Spot => ({
  width: 48,
  height: 48,
  art: recolor(
    mono([...place(smallCard, 22, 22, 0.86, -8), ...sign], INK, [paint.sun]),
    paint.sun,
    paint.poppy,
  ),
});

/** A thief's mask. */
const mask: Art = [
  ...path(
    'M-14-6C-9-9-3-8 0-5C3-8 9-9 14-6C15 3 11 9 6 9C3 9 2 5 0 5C-2 5-3 9-6 9C-11 9-15 3-14-6Z',
    {
      fill: paint.sun,
    },
  ),
  ...[-7, 7].flatMap((x) => ellipse(x, 0.5, 3.6, 2.4, { fill: paint.white })),
];

const spots: Record<string, Spot> = {
  ...Object.fromEntries(
    Object.entries(grants).flatMap(([name, art]) => [
      [name, { width: 48, height: 48, art: move(fit(art, 44, 44), 2, 2) }],
      [
        `${name}Disabled`,
        { width: 48, height: 48, art: move(mono(fit(art, 44, 44), DISABLED), 2, 2) },
      ],
    ]),
  ),
  emptyOrders: emptySpot([...place(things.shoppingBag(), 50, 85, 1.25)], [paint.poppy]),
  emptyArchive: emptySpot(place(things.openBox(), 48.5, 80, 1.25)),
  emptyExpired: emptySpot(place(hourglass, 48.5, 46, 1.6)),
  emptyShop: {
    width: 48,
    height: 48,
    pen: 0.8,
    art: fit(things.shop(), 48, 48),
  },
  noPrizePool: emptySpot([
    ...place(things.coinStack(4, 13), 34, 70, 1.2),
    ...place(things.coinStack(2, 13), 64, 76, 1.2),
  ]),
  nothingShared: emptySpot([...place(things.giftBox(), 48.5, 84, 1.15)]),
  emptyWallet: emptySpot([
    ...rect(14, 30, 68, 48, 8, { fill: paint.butter }),
    ...rect(14, 30, 68, 14, 6, { fill: paint.poppy }),
    ...rect(58, 48, 30, 16, 8, { fill: paint.white }),
    ...circle(68, 56, 3, { fill: paint.grey800 }),
  ]),
  noRequests: emptySpot([
    ...place(bubble(paint.butter), 38, 34, 1.2),
    ...place(scale(bubble(paint.white), -1, 1), 60, 62, 1.2),
    ...[-9, 0, 9].flatMap((x) => circle(60 + x, 61, 2.4, { fill: paint.grey800, line: 0 })),
  ]),
  greyCoins: {
    width: 64,
    height: 64,
    art: mono(
      [
        ...place(things.coinStack(5, 12), 22, 46, 1.1),
        ...place(things.coinStack(2, 12), 45, 50, 1.1),
      ],
      GREY,
    ),
  },
  cardExpired: {
    width: 56,
    height: 72,
    art: mono([...place(turn(smallCard, -90), 24, 36, 1.15), ...place(stopwatch, 40, 54, 0.8)]),
  },
  cardExpiresSoon: {
    width: 56,
    height: 72,
    art: mono([...place(turn(smallCard, -90), 24, 36, 1.15), ...place(hourglass, 42, 52, 0.7)]),
  },
  cardOnItsWay: {
    width: 70,
    height: 58,
    art: mono([
      ...place(things.card(paint.sun, paint.grey800, 40), 36, 17, 1, -8),
      ...place(envelope, 35, 37, 1.1),
    ]),
  },
  lockedCard: cardWith(place(things.padlock(), 34, 33, 0.5)),
  lostCard: cardWith([
    ...circle(34, 34, 11, { fill: paint.sun }),
    ...move(lettering('?', { size: 18, align: 'center', fill: paint.white }), 34, 40.5),
  ]),
  stolenCard: cardWith(place(mask, 32, 34)),
  scanMealCard: scan(81, things.card(paint.poppy, paint.cream, 44)),
  scanMultiCard: scan(82, things.card(paint.sun, paint.white, 44)),
  enterByHand: {
    width: 83,
    height: 80,
    art: [
      ...rect(12, 14, 58, 44, 7, { fill: paint.white }),
      ...[0, 1, 2].flatMap((column) =>
        [0, 1].flatMap((row) =>
          rect(20 + column * 15, 22 + row * 15, 11, 11, 3, { fill: paint.grey200 }),
        ),
      ),
      ...place(things.pointingHand(things.lea, 14), 44, 38, 0.62),
    ],
  },
  giftWithStopwatch: {
    width: 80,
    height: 80,
    art: fit([...place(things.giftBox(), 34, 76, 1.15), ...place(stopwatch, 62, 58, 0.95)], 80, 80),
  },
  parcelWithCoins: {
    width: 163,
    height: 138,
    pen: 1.1,
    art: [
      ...place(things.emblem({ fill: paint.sunflower200, line: 0 }), 81, 68, 62, 12),
      ...place(parcel, 74, 118, 1.7),
      ...place(things.coinStack(4, 13), 132, 106, 1.2),
    ],
  },
  reminder: { width: 40, height: 40, art: fit(things.bell.body(), 40, 40) },
  dayInCalendar: { width: 40, height: 40, art: fit(calendar, 38, 40) },
  spend: { width: 40, height: 40, art: fit(things.shoppingBag(), 40, 40) },
  share: { width: 40, height: 40, art: fit(things.giftBox(), 40, 40) },
  holiday: { width: 40, height: 40, art: fit(things.parasol(), 40, 40) },
  receivedGift: received(things.giftBox()),
  receivedTicket: received(turn(things.ticket(paint.sun, paint.cream, 44, 24), -14)),
  receivedTrip: received(things.parasol()),
  giftCardAmount: {
    width: 72,
    height: 72,
    art: fit(turn(things.boughtCard(), -8), 68, 68),
  },
  cultureCardAmount: { width: 72, height: 72, art: fit(things.openBook(), 68, 68) },
  anyAmount: { width: 72, height: 72, art: fit(things.giftBox(), 68, 68) },
  anyWallet: {
    width: 40,
    height: 40,
    art: place(things.card(paint.poppy, paint.cream, 34), 20, 20, 1, -8),
  },
  giftVoucher: {
    width: 32,
    height: 32,
    art: place(things.card(paint.poppy, paint.cream, 27), 16, 16, 1, -8),
  },
  stackedCoins: { width: 32, height: 32, art: place(things.coinStack(4, 10), 16, 21, 0.95) },
  newVersion: {
    width: 120,
    height: 98,
    pen: 1,
    art: [
      ...place(redCloud, 34, 40, 1.2),
      ...place(redCloud, 92, 62, 1.1),
      ...place(darkArrow, 57, 88, 1.5),
    ],
  },
};

export const spotMarkup = Object.fromEntries(
  Object.entries(spots).map(([name, { width, height, art, pen = 0.8 }]) => [
    name,
    markup(art, { width, height, pen }),
  ]),
);
