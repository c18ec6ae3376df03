import { facingLeft, move, pale, path, scale, turn, type Art } from './draw.ts';
import { markup } from './markup.ts';
import { paint } from './paint.ts';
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

const cloud = (x: number, y: number, size: number) => move(things.cloud(size), x, y);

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

const tickets = [
  ...turn(things.ticket(paint.sun, paint.poppy), 26),
  ...turn(things.ticket(paint.white, paint.sun), 7),
  ...turn(things.ticket(paint.coral, paint.cream), -12),
];

const sand = path('M0 40C12 12 34 4 62 4S112 12 124 40Z', { fill: paint.butter });

const lunch = [
  ...move(things.bakeryBag(), 90, 74),
  ...move(scale(things.noodleBowl(), 1.08), 178, 78),
  ...move(things.drink(), 266, 74),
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
      ...cloud(28, 70, 0.9),
      ...cloud(330, 14, 0.7),
      ...move(facingLeft(things.card(paint.coral, paint.cream, 50)), 88, 30),
      ...move(things.giftBox(things.redGift, 32, 20), 180, 80),
      ...move(things.banknotes(), 276, 64),
    ],
  },
  cultureWallet: {
    base: orange,
    tint: '#F8AD4C',
    art: [
      ...cloud(28, 70, 0.9),
      ...cloud(330, 14, 0.7),
      ...move(facingLeft(things.card(paint.sun, paint.white, 50)), 88, 30),
      ...move(books, 186, 76),
      ...move(things.banknotes(), 276, 64),
    ],
  },
  discountWallet: {
    base: { color: '#F8E1DC' },
    tint: '#ED6E6E',
    art: [
      ...cloud(66, 62, 0.95),
      ...cloud(296, 22, 0.8),
      ...move(turn(things.percentTag(), 14), 176, 46),
    ],
  },
  holidayWallet: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [
      ...cloud(74, 26, 0.95),
      ...move(sand, 118, 56),
      ...move(things.parasol(), 184, 46),
      ...move(turn(things.ticket(paint.white, paint.sun, 44, 22), 12), 284, 46),
      ...move(turn(things.ticket(paint.coral, paint.cream, 44, 22), -12), 280, 42),
    ],
  },
  ticketWallet: {
    base: { color: '#FCF2DF' },
    tint: '#FFD84F',
    art: [
      ...cloud(60, 24, 0.95),
      ...cloud(330, 18, 0.6),
      ...move(scale(tickets, 1.15), 172, 42),
      ...move(scale(things.popcorn(), 1.3), 272, 76),
    ],
  },
  giftGrant: {
    base: pink,
    tint: '#E84545',
    art: [
      ...cloud(318, 18, 0.8),
      ...move(things.balloon(paint.sun, paint.butter), 84, 66),
      ...move(things.balloon(paint.poppy, paint.coral), 100, 80),
      ...move(things.shoppingBag(), 180, 78),
      ...move(scale(things.giftBox(blueGift, 24, 14), 0.9), 262, 74),
    ],
  },
  cultureGrant: {
    base: orange,
    tint: '#F8AD4C',
    art: [
      ...cloud(54, 24, 0.9),
      ...move(scale(things.record(), 1.25), 170, 42),
      ...move(turn(things.ticket(paint.coral, paint.cream, 44, 22), -12), 286, 44),
    ],
  },
  reimbursementGrant: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [
      ...cloud(320, 18, 0.8),
      ...move(turn(things.receipt(), -10), 94, 44),
      ...move(scale(things.arrowDown(), 1.35), 176, 72),
      ...move(things.coinStack(3, 13), 256, 66),
      ...move(things.coinStack(5, 13), 282, 70),
    ],
  },
  holidayGrant: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [
      ...cloud(70, 26, 0.95),
      ...cloud(316, 18, 0.7),
      ...move(scale(things.suitcase(), 1.1), 188, 78),
      ...move(turn(things.ticket(paint.white, paint.sun, 44, 22), -12), 276, 52),
    ],
  },
  eventGrant: {
    base: { color: '#FCF2DF' },
    tint: '#FFD84F',
    art: [
      ...cloud(64, 24, 0.95),
      ...move(scale(tickets, 1), 262, 42),
      ...move(things.football(27), 174, 44),
    ],
  },
  defaultGrant: {
    base: { color: '#FFAA97', opacity: 0.15 },
    tint: '#FFAA97',
    light: 0.3,
    art: [
      ...cloud(70, 28, 0.95),
      ...move(things.standingEmblem(31), 174, 72),
      ...move(scale(things.giftBox(blueGift, 24, 14), 0.9), 272, 74),
    ],
  },
  mealCard: { base: pink, tint: '#E84545', art: lunch },
  emptyMealCard: { base: { color: '#EFF0F1' }, art: pale(lunch, '#EFF0F1', 0.5) },
};

export const banners = Object.fromEntries(
  Object.entries(drawings).map(([name, banner]) => [name, draw(name, banner)]),
);
