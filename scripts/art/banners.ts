import { move, pale, path, place, scale, type Art } from './draw.ts';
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
  // Gradient ids must be unique: a page shows many banners.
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

const sand = path('M-9 64C60 30 130 22 179 22S298 30 367 64V99H-9Z', { fill: paint.butter });

const bowl = place(things.noodleBowl(), 172, 98, 1.62);

const pink = { color: '#E84545', opacity: 0.1 };
const orange = { color: '#F8AD4C', opacity: 0.15 };

/** Each banner shows one large object of its own, cropped by the edge. */
const drawings: Record<string, Banner> = {
  giftWallet: {
    base: pink,
    tint: '#E84545',
    art: place(things.giftBox(things.redGift, 46, 22), 179, 119, 1.5),
  },
  shopWallet: {
    base: { color: '#EAF3FE' },
    tint: '#5B8DEF',
    art: place(things.shop(paint.mint500), 179, 130, 2.4),
  },
  cultureWallet: {
    base: orange,
    tint: '#F8AD4C',
    art: place(things.openBook(), 179, 86),
  },
  discountWallet: {
    base: { color: '#F8E1DC' },
    tint: '#ED6E6E',
    art: place(things.percentTag(-72), 172, 42, 2.1, 72),
  },
  holidayWallet: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: [...sand, ...move(scale(things.parasol(), 2.1), 190, 84)],
  },
  ticketWallet: {
    base: { color: '#FCF2DF' },
    tint: '#FFD84F',
    art: place(
      thick(things.ticket(paint.coral, paint.cream), 1.4, 1.6, paint.wine),
      179,
      43,
      3.2,
      -8,
    ),
  },
  outingWallet: {
    base: pink,
    tint: '#F8AD4C',
    art: place(things.popcorn(), 179, 122, 2.7),
  },
  giftGrant: {
    base: pink,
    tint: '#E84545',
    art: place(things.shoppingBag(), 184, 114, 1.95),
  },
  cultureGrant: {
    base: orange,
    tint: '#F8AD4C',
    art: place(things.record(), 178, 50, 2.9, -8),
  },
  reimbursementGrant: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: place(things.arrowDown(), 176, 76, 2.3),
  },
  holidayGrant: {
    base: { color: '#FAE9DE' },
    tint: '#F6A160',
    art: place(things.suitcase(), 179, 112, 2.3),
  },
  eventGrant: {
    base: { color: '#FCF2DF' },
    tint: '#FFD84F',
    art: place(things.football(62), 179, 68),
  },
  defaultGrant: {
    base: { color: '#FFAA97', opacity: 0.15 },
    tint: '#FFAA97',
    light: 0.3,
    art: place(things.standingEmblem(47), 172, 90),
  },
  mealCard: { base: pink, tint: '#E84545', art: bowl },
  emptyMealCard: { base: { color: '#EFF0F1' }, art: pale(bowl, '#EFF0F1', 0.5) },
};

export const banners = Object.fromEntries(
  Object.entries(drawings).map(([name, banner]) => [name, draw(name, banner)]),
);
