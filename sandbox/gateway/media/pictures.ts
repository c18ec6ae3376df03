import { categoriesById } from '../catalogue/categories.ts';
import { seedsById } from '../catalogue/shopSeeds.ts';
import { walletById, walletIds } from '../catalogue/wallets.ts';
import { drawLine, widthOf } from './letters.ts';
import { icons, motifs } from './motifs.ts';

type Family = { soft: string; bright: string; dark: string };

const families: readonly Family[] = [
  { soft: '#C2EFE2', bright: '#34A28A', dark: '#004B3E' },
  { soft: '#FFDCC6', bright: '#E8722E', dark: '#752900' },
  { soft: '#D4E5FF', bright: '#4788EB', dark: '#123D7C' },
  { soft: '#FFE4B8', bright: '#F8AD4C', dark: '#6B4000' },
  { soft: '#FCD8EF', bright: '#DC53B8', dark: '#70145B' },
];

const familyOf = (number: number): Family => families[number % families.length] as Family;

const svg = (width: number, height: number, { bright, dark }: Family, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
  `<style>.a{fill:${bright}}.d{fill:${dark}}.w{fill:#fff}.sa,.sd,.sw{fill:none;stroke-linecap:round;stroke-linejoin:round}` +
  `.sa{stroke:${bright}}.sd{stroke:${dark}}.sw{stroke:#fff}</style>${content}</svg>`;

type Box = { x: number; y: number; width: number; height: number };

/** The words in as few lines as their size allows, as large as the box allows. */
function wordmark(text: string, box: Box, colour: string, weight: number): string {
  const layouts = [1, 2, 3].map((count) => {
    const lines = breakLines(text.split(' '), count);
    const widest = Math.max(...lines.map(widthOf));
    const scale = Math.min(box.width / widest, box.height / (lines.length * 16 - 6), 6.2);
    return { lines, scale };
  });
  const { lines, scale } = layouts.reduce((best, one) =>
    one.scale > best.scale * 1.05 ? one : best,
  );
  const height = (lines.length * 16 - 6) * scale;
  const top = box.y + (box.height - height) / 2;
  const drawn = lines
    .map((line, index) => `<g transform="translate(0 ${index * 16})">${drawLine(line)}</g>`)
    .join('');
  return (
    `<g transform="translate(${box.x} ${top.toFixed(1)}) scale(${scale.toFixed(2)})" fill="none" ` +
    `stroke="${colour}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${drawn}</g>`
  );
}

/** Spreads words over a number of lines so that the widest is as narrow as can be. */
function breakLines(words: string[], count: number): string[] {
  if (count === 1 || words.length === 1) return [words.join(' ')];
  const choices = words.slice(1).map((_, index) => {
    const first = words.slice(0, index + 1).join(' ');
    return [first, ...breakLines(words.slice(index + 1), count - 1)];
  });
  const widest = (lines: string[]) => Math.max(...lines.map(widthOf));
  return choices.reduce((best, one) => (widest(one) < widest(best) ? one : best));
}

const motif = (categoryId: number, { x, y, width }: Omit<Box, 'height'>) =>
  `<g transform="translate(${x} ${y}) scale(${width / 100})">${motifs[categoryId] ?? ''}</g>`;

const initials = (name: string) =>
  name
    .split(/[\s’]+/)
    .filter((word) => /^[\p{Lu}]/u.test(word) && !/^(Le|La|L|Les|Du|De)$/.test(word))
    .slice(0, 2)
    .map((word) => word.charAt(0))
    .join('');

type Subject = { id: number; name: string; categoryId: number };

function landscape({ id, name, categoryId }: Subject, width: number, height: number): string {
  const family = familyOf(id);
  const size = height * 0.62;
  const centre = { x: width - height * 0.5, y: height * 0.5 };
  const margin = height * 0.13;
  const isLow = id % 2 === 0;
  return svg(
    width,
    height,
    family,
    `<rect width="${width}" height="${height}" fill="${family.soft}"/>` +
      `<circle cx="${centre.x}" cy="${isLow ? height * 0.62 : height * 0.4}" r="${height * 0.58}" fill="#fff" opacity=".55"/>` +
      motif(categoryId, { x: centre.x - size / 2, y: centre.y - size / 2, width: size }) +
      wordmark(
        name,
        {
          x: margin,
          y: margin,
          width: centre.x - size / 2 - margin * 1.6,
          height: height - 2 * margin,
        },
        family.dark,
        1.5 + (id % 4) * 0.3,
      ),
  );
}

/** For places that show its middle only, and the shop's name beside it. */
function emblem({ id, categoryId }: Subject, width: number, height: number): string {
  const family = familyOf(id);
  const size = height * 0.56;
  return svg(
    width,
    height,
    family,
    `<rect width="${width}" height="${height}" fill="${family.soft}"/>` +
      `<circle cx="${width / 2}" cy="${height / 2}" r="${height * 0.42}" fill="#fff" opacity=".55"/>` +
      motif(categoryId, { x: (width - size) / 2, y: (height - size) / 2, width: size }),
  );
}

function logo({ id, name }: Subject): string {
  const family = familyOf(id);
  const letters = initials(name);
  const scale = Math.min(7, 74 / widthOf(letters));
  const left = (124 - widthOf(letters) * scale) / 2;
  return svg(
    124,
    124,
    family,
    `<rect width="124" height="124" fill="${family.dark}"/><circle cx="${id % 2 ? 30 : 96}" cy="100" r="58" fill="${family.bright}"/>` +
      `<g transform="translate(${left.toFixed(1)} ${62 - 5 * scale}) scale(${scale.toFixed(2)})" fill="none" stroke="#fff" ` +
      `stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round">${drawLine(letters)}</g>`,
  );
}

function shopById(id: number): Subject | undefined {
  const [name, categoryId] = seedsById.get(id) ?? [];
  return name && categoryId ? { id, name, categoryId } : undefined;
}

/** The picture at an address under /media, drawn when it is asked for. */
export function drawPicture(path: string): string | undefined {
  const shop = /^\/media\/shops\/(\d+)\/(banner|block|logo|wide)\.svg$/.exec(path);
  if (shop) {
    const subject = shopById(Number(shop[1]));
    if (!subject) return undefined;
    if (shop[2] === 'logo') return logo(subject);
    if (shop[2] === 'banner') return landscape(subject, 560, 320);
    return shop[2] === 'wide' ? emblem(subject, 720, 420) : landscape(subject, 720, 360);
  }
  const icon = /^\/media\/icons\/(\w+)\.svg$/.exec(path)?.[1];
  if (icon && icons[icon]) return svg(40, 40, familyOf(2), icons[icon]);
  const banner = /^\/media\/banners\/(\w+)\/(?:welcome|category-(\d+))\.svg$/.exec(path);
  return banner ? drawBanner(banner[1], banner[2]) : undefined;
}

/** Leads to a category, or says that there are good deals. */
function drawBanner(language: string | undefined, categoryId: string | undefined) {
  const id = Number(categoryId ?? 2501);
  const names = categoryId ? categoriesById.get(id)?.names : walletById(walletIds.goodDeals)?.names;
  const name = names?.find((one) => one.language.toLowerCase() === language)?.text;
  return name && landscape({ id, name, categoryId: id }, 560, 320);
}
