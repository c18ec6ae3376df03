import { config } from '@/core/config';

const lines = (color: string, paths: string) =>
  `<svg viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="2" ` +
  `stroke-linecap="round" stroke-linejoin="round">${paths}</svg>`;
const shape = (color: string, paths: string) =>
  `<svg viewBox="0 0 24 24" fill="${color}" fill-rule="evenodd">${paths}</svg>`;

const amber = '#ECA84E';
const red = '#D24D40';
const rust = '#D65D39';
const peach = '#F2A78F';

const sparkles = lines(
  amber,
  '<path d="M10 4l1.7 4.3L16 10l-4.3 1.7L10 16l-1.7-4.3L4 10l4.3-1.7ZM18 15l.9 2.1L21 18l-2.1.9L18 21l-.9-2.1L15 18l2.1-.9Z"/>',
);
const ticket = lines(
  red,
  '<path d="M4 6h16a1 1 0 0 1 1 1v2.5a2.5 2.5 0 0 0 0 5V17a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-2.5a2.5 2.5 0 0 0 0-5V7a1 1 0 0 1 1-1ZM14 9.5v.1M14 14.4v.1"/>',
);
const basketball = shape(
  amber,
  '<path d="M11 2.05V11H2.05a10 10 0 0 1 2.2-5.3C5.7 7.1 6.7 8.7 7 10.5h2C8.6 8.1 7.4 6 5.7 4.3A10 10 0 0 1 11 2.05ZM13 2.05a10 10 0 0 1 5.3 2.25C16.6 6 15.4 8.1 15 10.5h2c.3-1.8 1.3-3.4 2.75-4.8A10 10 0 0 1 21.95 11H13ZM2.05 13H11v8.95a10 10 0 0 1-5.3-2.25C7.4 18 8.6 15.9 9 13.5H7c-.3 1.8-1.3 3.4-2.75 4.8A10 10 0 0 1 2.05 13ZM13 13h8.95a10 10 0 0 1-2.2 5.3c-1.45-1.4-2.45-3-2.75-4.8h-2c.4 2.4 1.6 4.5 3.3 6.2A10 10 0 0 1 13 21.95Z"/>',
);
const house = lines(
  rust,
  '<path d="M4 11l8-7 8 7M6 9.5V20h12V9.5M16.5 7.5V4H19v5.5M10 20v-5.5h4V20"/>',
);
const train = lines(
  peach,
  '<path d="M7 4h10a2 2 0 0 1 2 2v8a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V6a2 2 0 0 1 2-2ZM5 11h14M12 4v7M9 14.1v.1M15 14.1v.1M8.5 17 6.5 20.5M15.5 17l2 3.5"/>',
);
const teddy = shape(
  red,
  '<path d="M6.5 3a3 3 0 0 0-2.1 5.1A7.5 7.5 0 0 0 4 10.5C4 15 7.6 18 12 18s8-3 8-7.5a7.5 7.5 0 0 0-.4-2.4 3 3 0 1 0-4.3-3.9A8.5 8.5 0 0 0 12 3.5c-1.2 0-2.3.2-3.3.7A3 3 0 0 0 6.5 3ZM9 8.5a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4Zm6 0a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4Zm-3 3.3c1.7 0 2.8.9 2.8 2 0 1.2-1.2 2-2.8 2s-2.8-.8-2.8-2c0-1.1 1.1-2 2.8-2ZM7 19.2a10.6 10.6 0 0 0 10 0l1 1.8H6Z"/>',
);
const headphones = lines(
  rust,
  '<path d="M4 18v-5a8 8 0 0 1 16 0v5M4 15h2.5a1 1 0 0 1 1 1v3.5a1 1 0 0 1-1 1H6a2 2 0 0 1-2-2ZM20 15h-2.5a1 1 0 0 0-1 1v3.5a1 1 0 0 0 1 1h.5a2 2 0 0 0 2-2Z"/>',
);
const cutlery = lines(
  'currentColor',
  '<path d="M5 3v5a3 3 0 0 0 6 0V3M8 3v18M18 21v-7h-3V8c0-3 1.2-4.5 3-5Z"/>',
);
const globe = lines(
  peach,
  '<circle cx="12" cy="12" r="9"/><path d="M3 12h18M12 3c2.5 2.5 3.8 5.5 3.8 9S14.5 18.5 12 21c-2.5-2.5-3.8-5.5-3.8-9S9.5 5.5 12 3Z"/>',
);

/** For "All", and for categories without an icon of their own. */
const defaultIcon =
  '<svg viewBox="0 0 28 28"><defs><radialGradient id="sheen" cx="30%" cy="20%" r="80%"><stop offset="0" stop-color="#fff" stop-opacity=".45"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><path fill="#E62A34" d="M3 3c7 3.5 15 3.5 22 0-3.5 7-3.5 15 0 22-7-3.5-15-3.5-22 0 3.5-7 3.5-15 0-22Z"/><path fill="url(#sheen)" d="M3 3c7 3.5 15 3.5 22 0-3.5 7-3.5 15 0 22-7-3.5-15-3.5-22 0 3.5-7 3.5-15 0-22Z"/></svg>';

const tints = {
  amber: 'rgba(236, 168, 78, 0.10)',
  red: 'rgba(210, 77, 64, 0.10)',
  rust: 'rgba(214, 93, 57, 0.10)',
  peach: 'rgba(242, 167, 143, 0.10)',
};

const isProduction = config.environment === 'prod';

/** Category ids differ between production and all other environments. */
const categoryIcons: [svg: string, tint: string, production: number, elsewhere: number][] = [
  [sparkles, tints.amber, 1, 8],
  [ticket, tints.red, 2, 9],
  [basketball, tints.amber, 11, 21],
  [house, tints.rust, 15, 24],
  [train, tints.peach, 21, 30],
  [teddy, tints.red, 26, 35],
  [headphones, tints.rust, 30, 39],
  [cutlery, tints.rust, 1422, 44],
  [globe, isProduction ? tints.rust : 'white', 250, 250],
];

const findCategoryIcon = (id: number | string) =>
  categoryIcons.find(
    ([, , production, elsewhere]) => Number(id) === (isProduction ? production : elsewhere),
  );

export const getCategoryIcon = (id: number | string): string =>
  findCategoryIcon(id)?.[0] ?? defaultIcon;

export const getCategoryIconContainerStyle = (id: number | string) => ({
  backgroundColor: findCategoryIcon(id)?.[1] ?? 'white',
});
