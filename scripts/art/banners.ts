import { move, pale, path, place, turn, type Art } from './draw.ts';
import { markup } from './markup.ts';
import { paint } from './paint.ts';
import { thick } from './thick.ts';
import * as things from './things/index.ts';

interface Banner {
  base: { color: string; opacity?: number };
  /** Colour of the soft light behind the objects. */
  tint?: string;
  light?: number;
  art: Art;
}

function draw(name: string, { base, tint, light: strength = 0.2, art }: Banner): string {
  // A page shows many banners, so each names its light apart.
  const id = `${name}Light`;
  const ground =
    base.opacity === undefined
      ? `<path d="M0 0h358v82H0z" fill="${base.color}"/>`
      : `<path d="M0 0h358v82H0z" fill="#FFFFFF"/><path d="M0 0h358v82H0z" fill="${base.color}" opacity="${base.opacity}"/>`;
  const light = tint
    ? `<defs><radialGradient id="${id}"><stop offset="0" stop-color="${tint}" stop-opacity="${strength}"/><stop offset="1" stop-color="${tint}" stop-opacity="0"/></radialGradient></defs><ellipse cx="187" cy="10" rx="170" ry="110" fill="url(#${id})"/>`
    : '';
  return markup(art, { width: 358, height: 82, pen: 0.6, under: ground + light });
}

const cloud = (x: number, y: number, size: number) => place(things.cloud(), x, y, size);

const card = (color: string, stripe: string, side: string) =>
  thick(things.card(color, stripe, 52), 1.5, 2, side);

const books = [
  ...things.book({ cover: paint.coral, spine: paint.poppy, edge: paint.wine }, 42, 28, 10),
  ...move(
    things.book({ cover: paint.butter, spine: paint.sun, edge: paint.ochre }, 38, 26, 8),
    2,
    -11,
  ),
  ...move(
    things.book({ cover: paint.blue200, spine: paint.blue500, edge: paint.blue800 }, 40, 26, 9),
    -1,
    -20,
  ),
];

/** Tickets held like a hand of cards. */
const fan = (...tickets: Art[]) =>
  tickets.flatMap((one, index) => turn(one, (tickets.length - 1) * 8 - index * 17, -30, 6));

const coral = things.ticket(paint.coral, paint.cream);
const white = things.ticket(paint.white);
const yellow = things.ticket(paint.sun);

const sand = path('M0 40C12 12 34 4 62 4S112 12 124 40Z', { fill: paint.butter });

const lunch = [
  ...place(things.bakeryBag(), 88, 75),
  ...place(things.noodleBowl(), 176, 76, 1.06),
  ...place(things.drink(), 268, 75, 1.1),
];

const blueGift = {
  top: paint.blue200,
  left: paint.blue500,
  right: paint.blue800,
  ribbon: paint.cream,
  ribbonShade: paint.butter,
};

const pink = { color: '#E84545', opacity: 0.1 };
const orange = { color: '#F8AD4C', opacity: 0.15 };

const drawings: Record<string, Banner> = {
  giftWallet: {
    base: pink,
    tint: '#E84545',
    art: [
      ...cloud(28, 66, 0.9),
      ...cloud(330, 16, 0.7),
      ...place(card(paint.coral, paint.cream, paint.wine), 90, 34, 1, -10),
      ...place(things.giftBox(things.redGift, 32, 20), 179, 77),
      ...place(things.banknotes(), 272, 68, 1.1),
    ],
  },
  cultureWallet: {
    base: orange,
    tint: '#F8AD4C',
    art: [
      ...cloud(28, 66, 0.9),
      ...cloud(330, 16, 0.7),
      ...place(card(paint.sun, paint.white, paint.ochre), 90, 34, 1, -10),
      ...place(books, 186, 75),
      ...place(things.banknotes(), 272, 68, 1.1),
    ],
  },
  discountWallet: {
    base: { color: '#F8E1DC' },
    tint: '#ED6E6E',
    art: [
      ...cloud(72, 58, 1),
      ...cloud(288, 26, 0.8),
      ...place(things.percentTag(), 176, 46, 0.96, 14),
    ],
  },
  holidayWallet: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [
      ...cloud(74, 26, 0.95),
      ...move(sand, 118, 56),
      ...move(things.parasol(), 184, 46),
      ...place(fan(white, coral), 282, 42),
    ],
  },
  ticketWallet: {
    base: { color: '#FCF2DF' },
    tint: '#FFD84F',
    art: [
      ...cloud(64, 30, 0.95),
      ...cloud(334, 18, 0.6),
      ...place(fan(yellow, white, coral), 176, 42, 1.3),
      ...place(things.popcorn(), 278, 76, 1.35),
    ],
  },
  giftGrant: {
    base: pink,
    tint: '#E84545',
    art: [
      ...cloud(318, 18, 0.8),
      ...place(things.balloon(paint.sun, paint.butter), 80, 62),
      ...place(things.balloon(paint.poppy, paint.coral), 96, 75),
      ...place(things.shoppingBag(), 182, 77, 1.06),
      ...place(things.giftBox(blueGift, 24, 14), 268, 76),
    ],
  },
  cultureGrant: {
    base: orange,
    tint: '#F8AD4C',
    art: [
      ...cloud(70, 26, 0.95),
      ...cloud(324, 18, 0.6),
      ...place(things.record(), 178, 42, 1.5, -6),
      ...place(fan(yellow, coral), 286, 46),
    ],
  },
  reimbursementGrant: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [
      ...cloud(320, 18, 0.8),
      ...place(things.receipt(), 92, 42, 1.15, -10),
      ...place(things.arrowDown(), 176, 70, 1.35),
      ...place(things.coinStack(3, 13), 256, 61),
      ...place(things.coinStack(5, 13), 282, 65),
    ],
  },
  holidayGrant: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [
      ...cloud(70, 26, 0.95),
      ...cloud(322, 18, 0.7),
      ...place(things.suitcase(), 178, 75, 1.45),
      ...place(fan(white, coral), 282, 50),
    ],
  },
  eventGrant: {
    base: { color: '#FCF2DF' },
    tint: '#FFD84F',
    art: [
      ...cloud(68, 26, 0.95),
      ...cloud(334, 18, 0.6),
      ...place(things.football(29), 178, 42),
      ...place(fan(yellow, white, coral), 272, 46),
    ],
  },
  defaultGrant: {
    base: { color: '#FFAA97', opacity: 0.15 },
    tint: '#FFAA97',
    light: 0.3,
    art: [
      ...cloud(70, 28, 0.95),
      ...place(things.standingEmblem(31), 174, 71),
      ...place(things.giftBox(blueGift, 24, 14), 276, 76),
    ],
  },
  mealCard: { base: pink, tint: '#E84545', art: lunch },
  emptyMealCard: { base: { color: '#EFF0F1' }, art: pale(lunch, '#EFF0F1', 0.5) },
};

export const banners = Object.fromEntries(
  Object.entries(drawings).map(([name, banner]) => [name, draw(name, banner)]),
);
