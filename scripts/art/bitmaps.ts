import { band, circle, ellipse, line, move, path, place, rect, scale, type Art } from './draw.ts';
import { lettering } from './lettering.ts';
import { paint } from './paint.ts';
import * as things from './things/index.ts';
import { thick } from './thick.ts';

export interface Bitmap {
  /** Size in points. */
  width: number;
  height: number;
  art: Art;
  /** Width of one line of the pen in points. */
  pen?: number;
}

const ground = (width: number, height: number, fill: string) =>
  rect(0, 0, width, height, 0, { fill, line: 0 });

/** A petal of light: the mark, large and soft, behind the objects. */
const petals = (x: number, y: number, size: number, fill: string, degrees = 0) =>
  place(things.emblem({ fill, line: 0 }), x, y, size, degrees);

const shadow = (x: number, y: number, rx: number, fill: string) =>
  ellipse(x, y, rx, rx * 0.16, { fill, line: 0 });

// --- Signed-out screens: the message stands above, the sign-in card below.

function welcome(color: string, light: string, deep: string, art: Art): Bitmap {
  return {
    width: 390,
    height: 844,
    pen: 1.4,
    art: [
      ...ground(390, 844, color),
      ...petals(195, 440, 250, light, 12),
      ...place([...shadow(195, 640, 150, deep), ...art], 10, 6, 0.95),
    ],
  };
}

const blueGift = {
  ...things.redGift,
  top: paint.blue200,
  left: paint.blue500,
  right: paint.blue800,
};

const solidCard = (color: string, stripe: string, side: string) =>
  thick(things.card(color, stripe, 60), 1.5, 2, side);

const redCard = solidCard(paint.poppy, paint.cream, paint.wine);

const giftPile = [
  ...place(things.balloon(paint.sun, paint.butter), 68, 500, 2.3),
  ...place(things.phone(things.appScreen()), 158, 484, 3.5, -6),
  ...place(things.coinStack(4, 13), 62, 622, 2.3),
  ...place(things.coinStack(2, 13), 98, 638, 2.3),
  ...place(things.person(things.alex, { left: [-17, -110], right: [17, -110] }), 290, 640, 2.05),
  ...place(things.giftBox(blueGift), 290, 428, 1.9),
];

const eCards = [
  ...place(solidCard(paint.sun, paint.white, paint.ochre), 258, 404, 3, 14),
  ...place(solidCard(paint.coral, paint.cream, paint.wine), 148, 430, 3, -12),
  ...place(things.giftBox(), 205, 646, 4),
];

const lunch = [
  ...place(redCard, 178, 462, 3.3, -12),
  ...place(things.bakeryBag(), 68, 632, 3.1),
  ...place(things.noodleBowl(), 202, 640, 3.4),
  ...place(things.drink(), 332, 634, 3),
];

const outings = [
  ...place(things.parasol(), 262, 520, 3.9),
  ...place(things.suitcase(), 318, 642, 2.5),
  ...place(things.ticket(paint.sun, paint.poppy), 52, 412, 1.9, -16),
  ...place(things.person(things.sam, { left: [-24, -96], right: [23, -40] }), 106, 640, 2.05),
  ...place(things.football(20), 198, 622, 1.4),
];

// --- Pieces shared by several pictures

const confetti = (spots: readonly (readonly [number, number, string])[], size = 1) =>
  spots.flatMap(([x, y, fill], index) =>
    index % 3 === 0
      ? circle(x, y, 3 * size, { fill })
      : place(rect(-4, -1.8, 8, 3.6, 1.8, { fill }), x, y, size, index * 47),
  );

/** A highlighted number on a card, which the app asks for. */
const marked = (text: string, x: number, y: number, width: number, ring: string): Art => [
  ...rect(x, y, width, 36, 18, { fill: paint.white }),
  ...rect(x - 5, y - 5, width + 10, 46, 23, { ink: ring, line: 3 }),
  ...move(
    lettering(text, { size: 17, font: 'Inter-SemiBold', align: 'center', fill: paint.grey900 }),
    x + width / 2,
    y + 24,
  ),
];

const printed = (text: string, x: number, y: number, size: number, fill: string) =>
  move(lettering(text, { size, font: 'Inter-SemiBold', fill }), x, y);

interface BackOfCard {
  color: string;
  light: string;
  codes: Art;
}

const cardBack = ({ color, light, codes }: BackOfCard): Bitmap => ({
  width: 358,
  height: 226,
  pen: 1.2,
  art: [
    ...rect(1, 1, 356, 224, 18, { fill: color }),
    ...petals(150, 126, 86, light, 12),
    ...rect(1, 26, 356, 42, 0, { fill: paint.grey900, line: 0 }),
    ...petals(42, 194, 13, paint.cream),
    ...codes,
    ...rect(1, 1, 356, 224, 18, {}),
  ],
});

const signature = [
  ...rect(22, 90, 190, 34, 4, { fill: paint.white }),
  ...line('M34 112c10-16 16 10 26-4s14 8 24-4s12 6 22 0', 1.2, paint.grey600),
  ...rect(222, 90, 48, 34, 4, { fill: paint.cream }),
];

/** The multi-shop card carries a long number in its middle and an identifier at its foot. */
const multiCardBack = (asked: 'identifier' | 'digits' | 'both') =>
  cardBack({
    color: '#F5B93C',
    light: '#FAC95F',
    codes: [
      ...printed('1234 5678 9012', 40, 127, 20, paint.grey900),
      ...(asked === 'identifier'
        ? printed('3456', 206, 127, 20, paint.grey900)
        : marked('3456', 208, 102, 74, paint.poppy)),
      ...(asked === 'digits'
        ? printed('123 456 789', 234, 192, 16, paint.grey900)
        : marked('123 456 789', 214, 168, 126, paint.poppy)),
    ],
  });

/** The front of the meal card. Its number and date are written over it in white: both tones are dark enough. */
const mealCard = (color: string, light: string, deep: string): Bitmap => ({
  width: 358,
  height: 224,
  art: [
    ...rect(0, 0, 358, 224, 18, { fill: color, line: 0 }),
    ...petals(262, 116, 98, light, 12),
    ...place(things.wordmark(paint.white), 66, 40, 0.8),
    ...rect(24, 74, 42, 32, 7, { fill: deep, line: 0 }),
    ...line('M24 90H66M38 74V106M52 74V106', 1.4, color),
  ],
});

const shopFront = (width: number, height: number, size: number) => [
  ...ground(width, height, paint.poppy100),
  ...petals(width * 0.5, height * 0.54, height * 0.62, paint.poppy200, 20),
  ...place(things.shop(), width / 2, height * 0.5 + 26 * size, size),
];

export const bitmaps: Record<string, Bitmap> = {
  'background-categories.png': {
    width: 390,
    height: 300,
    art: [
      ...path('M0 0H390V226Q195 320 0 226Z', { fill: paint.poppy100, line: 0 }),
      ...petals(326, 92, 116, paint.poppy200, 14),
      ...place(things.shoppingBag(), 338, 142, 1.6),
    ],
    pen: 1,
  },
  'tivra-large-mono-white.png': {
    width: 100,
    height: 40,
    art: place(things.wordmark(paint.white), 50, 25.5, 0.98),
  },
  'card-food-back.png': cardBack({
    color: paint.poppy600,
    light: '#D0373C',
    codes: [...signature, ...marked('123 456 789', 214, 168, 126, paint.butter)],
  }),
  'multi-card-verso.png': multiCardBack('identifier'),
  'multi-card-verso-digits.png': multiCardBack('digits'),
  'multi-card-verso-digits-id.png': multiCardBack('both'),
  'food_card_tivra.png': mealCard(paint.poppy600, '#D0373C', paint.butter),
  'food_card_tivra_greyed.png': mealCard(paint.grey600, '#6B7176', paint.grey300),
  'welcome-screen-background-1.png': welcome(paint.poppy, '#EE5F5B', '#C9353A', giftPile),
  'welcome-screen-background-2.png': welcome(paint.purple500, '#6650E6', '#4229B9', eCards),
  'welcome-screen-background-3.png': welcome('#1F7C69', '#2D8F7B', '#135E4F', lunch),
  'welcome-screen-background-4.png': welcome(paint.indigo600, '#4379CB', '#25559C', outings),
  'default-offerwall-image.png': {
    width: 320,
    height: 200,
    art: shopFront(320, 200, 2.1),
    pen: 1.2,
  },
  'on-boarding-top-up.png': {
    width: 358,
    height: 220,
    pen: 1.2,
    art: [
      ...petals(179, 110, 100, paint.poppy100, 12),
      ...place(solidCard(paint.blue500, paint.white, paint.blue800), 222, 66, 2, 10),
      ...place(redCard, 146, 102, 2.5, -8),
      ...place(things.noodleBowl(), 262, 206, 1.9),
      ...circle(78, 62, 24, { fill: paint.sun }),
      ...band('M78 50V74M66 62H90', 6, paint.grey900, 0),
    ],
  },
  'top-up-activation-success.png': {
    width: 358,
    height: 217,
    pen: 1.2,
    art: [
      ...petals(179, 108, 99, paint.mint200, 12),
      ...place(redCard, 172, 110, 3, -7),
      ...place(things.tick(13, paint.mint500), 252, 152, 2.2),
      ...confetti(
        [
          [58, 60, paint.sun],
          [62, 176, paint.coral],
          [40, 118, paint.blue500],
          [300, 46, paint.poppy],
          [322, 104, paint.sun],
          [262, 26, paint.mint500],
          [112, 24, paint.pink500],
          [310, 188, paint.coral],
        ],
        1.5,
      ),
    ],
  },
  'illu-incomplete-perk.png': {
    width: 49,
    height: 91,
    pen: 0.8,
    art: [
      ...place(things.clipboard(2), 21, 54, 0.95, -8),
      ...place(things.pencil(), 30, 60, 1, 20),
    ],
  },
  'illu-in-progress-perk.png': {
    width: 49,
    height: 91,
    pen: 0.8,
    art: [
      ...place(things.clipboard(3), 21, 40, 0.95, -8),
      ...place(things.hourglass(), 33, 64, 0.85, 10),
    ],
  },
  'lock-with-girl.png': {
    width: 172,
    height: 172,
    pen: 1.1,
    art: [
      ...petals(86, 80, 74, paint.purple100, 10),
      ...shadow(88, 159, 74, paint.purple200),
      ...place(things.padlock(), 58, 120, 1.7),
      ...place(things.person(things.lea, { left: [0, -71], right: [21, -40] }), 130, 164, 1.35),
      ...band('M130 66V57', 3.6, things.lea.skin),
    ],
  },
  'partnership-banner.png': {
    width: 390,
    height: 200,
    pen: 1.2,
    art: [
      ...ground(390, 200, paint.purple100),
      ...petals(195, 108, 124, paint.purple200, 12),
      // The upper part stays free for the page's title, even below a camera cutout.
      ...place(things.ticket(paint.blue500, paint.blue200), 222, 200, 4.6, 18),
      ...place(things.ticket(paint.sun, paint.poppy), 206, 192, 4.6, 5),
      ...place(things.ticket(paint.coral, paint.cream), 190, 180, 4.6, -7),
    ],
  },
  'partnership-grants-create-card.png': {
    width: 42,
    height: 42,
    pen: 0.8,
    art: [
      ...rect(0, 0, 42, 42, 8, { fill: paint.sunflower200, line: 0 }),
      ...place(things.card(paint.poppy, paint.cream, 46), 20, 22, 0.66, -10),
      ...circle(32, 31, 6, { fill: paint.white }),
      ...line('M32 28V34M29 31H35', 1.8),
    ],
  },
  'partnership-grants-use-card.png': {
    width: 42,
    height: 42,
    pen: 0.8,
    art: [
      ...rect(0, 0, 42, 42, 8, { fill: paint.purple200, line: 0 }),
      ...place(things.ticket(paint.white), 21, 25, 0.66, 12),
      ...place(things.ticket(paint.coral, paint.cream), 21, 19, 0.66, -10),
    ],
  },
  'background.jpg': {
    width: 390,
    height: 390,
    art: [
      ...ground(390, 390, paint.poppy100),
      ...petals(330, 70, 190, '#FFE1DE', 14),
      ...petals(30, 330, 150, '#FFE6E3', 30),
    ],
  },
  'shop-default-image.png': { width: 62, height: 62, art: shopFront(62, 62, 0.78), pen: 0.8 },
  'summary-card-help-modal.png': {
    width: 160,
    height: 130,
    pen: 1,
    art: [
      ...petals(80, 65, 60, paint.sunflower200, 10),
      ...place(things.card(paint.coral, paint.cream, 50), 44, 44, 1.3, -10),
      ...place(things.card(paint.sun, paint.white, 50), 116, 44, 1.3, 10),
      ...place(
        [
          ...rect(-25, -16, 50, 32, 4, { fill: paint.white, line: 0 }),
          ...line(
            'M-25-8V-12a4 4 0 0 1 4-4H-15M15-16H21a4 4 0 0 1 4 4V-8M25 8V12a4 4 0 0 1-4 4H15M-15 16H-21a4 4 0 0 1-4-4V8M-6-16H6M-6 16H6',
            1.6,
            paint.grey400,
          ),
        ],
        80,
        90,
        1.5,
      ),
      ...circle(80, 90, 9, { fill: paint.grey200 }),
      ...line('M76.5 86.500l7 7M83.5 86.500l-7 7', 2),
    ],
  },
  'summary-transaction-placeholder-banner-image.png': {
    width: 180,
    height: 108,
    art: shopFront(180, 108, 1.25),
    pen: 1,
  },
  'empty_screen_background.png': {
    width: 390,
    height: 650,
    art: [
      ...ellipse(195, 270, 350, 376, { fill: paint.poppy100, line: 0 }),
      ...petals(195, 462, 140, paint.poppy200, 12),
    ],
  },
  'human_empty.png': {
    width: 220,
    height: 210,
    pen: 1.2,
    art: [
      ...shadow(110, 194, 92, paint.poppy200),
      ...place(things.plant(), 36, 200, 1.4),
      ...place(things.openBox(), 170, 203, 1.45),
      ...place(
        things.person(things.sam, { left: [-29, -58], right: [29, -58], bend: [-6, -6] }),
        102,
        200,
        1.72,
      ),
    ],
  },
  'game-bird-up.png': { width: 56, height: 48, pen: 1.4, art: place(things.bird('up'), 27, 24) },
  'game-bird-level.png': {
    width: 56,
    height: 48,
    pen: 1.4,
    art: place(things.bird('level'), 27, 24),
  },
  'game-bird-down.png': {
    width: 56,
    height: 48,
    pen: 1.4,
    art: place(things.bird('down'), 27, 24),
  },
  'game-pipe-up.png': { width: 80, height: 400, pen: 1.4, art: things.chimney() },
  'game-pipe-down.png': {
    width: 80,
    height: 400,
    pen: 1.4,
    art: move(scale(things.chimney(), 1, -1), 0, 400),
  },
  'game-pause.png': { width: 50, height: 50, pen: 1.4, art: things.pauseSign() },
  'game-play.png': { width: 50, height: 50, pen: 1.4, art: things.playSign() },
  'game-ready.png': {
    width: 195,
    height: 240,
    pen: 1.6,
    art: [
      ...place(things.bird('up'), 97, 70, 2.4),
      ...place(things.pointingHand(things.lea, 18), 90, 142, 1.4),
    ],
  },
  'game-background.png': {
    width: 390,
    height: 844,
    pen: 1.4,
    art: [
      ...ground(390, 844, paint.blue200),
      ...petals(300, 170, 70, paint.butter, 12),
      ...place(things.cloud(), 90, 190, 2.6),
      ...place(things.cloud(), 320, 330, 2),
      ...place(things.cloud(), 60, 450, 1.8),
      ...ellipse(90, 830, 240, 120, { fill: paint.mint200 }),
      ...ellipse(330, 850, 220, 110, { fill: paint.mint500 }),
      ...place(things.shop(), 120, 730, 1.8),
    ],
  },
};
