import { categoriesById } from '../catalogue/categories.ts';
import { seedsById } from '../catalogue/shopSeeds.ts';
import { walletById, walletIds } from '../catalogue/wallets.ts';
import { icons } from './icons.ts';
import { marks } from './marks/index.ts';
import type { Mark } from './marks/mark.ts';
import { box, put, times } from './pen.ts';
import { wordmark } from './wordmark.ts';

type Frame = readonly [x: number, y: number, width: number, height: number];

const svg = ([x, y, width, height]: Frame, scale: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="${x} ${y} ${width} ${height}">${content}</svg>`;

const whole: Frame = [0, 0, 200, 100];
const middle: Frame = [50, 0, 100, 100];

const paint = ({ ground, art }: Mark) => box(ground, -2, -2, 204, 104) + art();

/** A shop's mark next to its name, for banners: they show nothing else about the shop. */
function drawShopBanner(name: string, mark: Mark): string {
  const nameBox = { x: 97, y: 14, width: 71, height: 72 };
  return svg(
    [0, 0, 175, 100],
    3.2,
    put(paint(mark), -55, 0) +
      box(mark.ground, 91, -2, 90, 104) +
      wordmark(name, nameBox, { font: mark.font, colour: mark.ink, largest: 26 }),
  );
}

const tints = ['#FFE4B8', '#D4E5FF', '#C2EFE2', '#FCD8EF'];

/** A title next to tiles of shops. */
function drawTiles(title: string, shops: Mark[], tint: string | undefined): string {
  const tile = (index: number) => {
    const mark = shops[index % shops.length];
    const [x, y] = [(index % 2) * 48, Math.floor(index / 2) * 48 - (index % 2) * 20];
    return mark ? put(`<g clip-path="url(#tile)">${put(paint(mark), -50, 0)}</g>`, x, y, 0.44) : '';
  };
  const titleBox = { x: 12, y: 14, width: 76, height: 72 };
  const type = { font: 'BricolageGrotesque-ExtraBold', colour: '#1A1B1D', largest: 21 } as const;
  return svg(
    [0, 0, 175, 100],
    3.2,
    box(tint ?? '#FFFFFF', -2, -2, 180, 104) +
      '<clipPath id="tile"><rect width="100" height="100" rx="14"/></clipPath>' +
      put(times(6, tile), 92, -12, 1, -10) +
      wordmark(title, titleBox, type),
  );
}

function drawShop(id: number, part: string | undefined): string | undefined {
  const [name = ''] = seedsById.get(id) ?? [];
  const mark = marks[name];
  if (!mark) return undefined;
  if (part === 'banner') return drawShopBanner(name, mark);
  return part === 'logo' ? svg(middle, 2, paint(mark)) : svg(whole, 3.6, paint(mark));
}

/** The banner of a category, or of the good deals if there is none. */
function drawTitleBanner(language: string | undefined, categoryId: string | undefined) {
  const id = Number(categoryId);
  const names = categoryId ? categoriesById.get(id)?.names : walletById(walletIds.goodDeals)?.names;
  const name = names?.find((text) => text.language.toLowerCase() === language)?.text;
  // The good deals show shops from all categories.
  const shops = [...seedsById.values()].filter(([, category], index) =>
    categoryId ? category === id : index % 12 === 1,
  );
  const shopMarks = shops.slice(0, 6).flatMap(([shop]) => marks[shop] ?? []);
  return name && drawTiles(name, shopMarks, tints[id % tints.length] ?? tints[0]);
}

/** Draws the picture for a path under /media. */
export function drawPicture(path: string): string | undefined {
  const shop = /^\/media\/shops\/(\d+)\/(banner|block|logo|wide)\.svg$/.exec(path);
  if (shop) return drawShop(Number(shop[1]), shop[2]);
  const icon = /^\/media\/icons\/(\w+)\.svg$/.exec(path)?.[1];
  if (icon && icons[icon]) return svg([0, 0, 40, 40], 1, icons[icon]);
  const banner = /^\/media\/banners\/(\w+)\/(?:welcome|category-(\d+))\.svg$/.exec(path);
  return banner ? drawTitleBanner(banner[1], banner[2]) : undefined;
}
