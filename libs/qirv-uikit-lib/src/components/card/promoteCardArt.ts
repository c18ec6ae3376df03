export enum PROMOTE_CARD_TYPE {
  FOOD = 'FOOD',
  DISTRIBUTABLE = 'DISTRIBUTABLE',
  DEALS = 'DEALS',
}

interface PromoteCardArt {
  svg: string;
  right: number;
  bottom: number;
  linearGradientColors: readonly [string, string];
}

const squareArt = (shapes: string) =>
  `<svg width="110" height="110" viewBox="0 0 150 150" fill="none">${shapes}</svg>`;

export const PROMOTE_CARD_ART: Record<PROMOTE_CARD_TYPE, PromoteCardArt> = {
  // A lunch bag with a loaf and an apple.
  FOOD: {
    svg:
      '<svg width="154" height="200" viewBox="0 0 154 200" fill="none"><path d="M96 20c10-12 30-8 32 8l6 66H92z" fill="#E8722E"/>' +
      '<path d="M104 36l18-6M106 54l20-6M108 72l20-6" stroke="#FFDCC6" stroke-width="5" stroke-linecap="round"/>' +
      '<circle cx="58" cy="70" r="27" fill="#E84545"/>' +
      '<path d="M58 45c0-10 6-16 14-18" stroke="#752900" stroke-width="5" stroke-linecap="round"/>' +
      '<path d="M20 84h118l-8 104a12 12 0 0 1-12 12H40a12 12 0 0 1-12-12z" fill="#F8AD4C"/>' +
      '<path d="M20 84h58v116H40a12 12 0 0 1-12-12z" fill="#FEC16B"/>' +
      '<path d="M20 84l10 9 10-9 10 9 10-9 10 9 10-9 10 9 10-9 10 9 10-9 10 9 8-9v10H20z" fill="#FFE4B8"/>' +
      '<circle cx="79" cy="146" r="18" fill="#FFF5E2"/></svg>',
    right: -34,
    bottom: -72,
    linearGradientColors: ['#FFF5E2', '#FFE4B8'],
  },
  // A gift whose lid is coming off.
  DISTRIBUTABLE: {
    svg: squareArt(
      '<rect x="22" y="66" width="106" height="84" rx="12" fill="#DC53B8"/>' +
        '<path d="M22 78a12 12 0 0 1 12-12h41v84H34a12 12 0 0 1-12-12z" fill="#E77FCB"/>' +
        '<rect x="64" y="66" width="22" height="84" fill="#70145B"/>' +
        '<g transform="rotate(-9 75 50)"><rect x="12" y="38" width="126" height="28" rx="10" fill="#F3A5DF"/>' +
        '<rect x="64" y="38" width="22" height="28" fill="#70145B"/>' +
        '<path d="M75 38C56 40 40 32 44 19c4-12 26-6 31 19zM75 38c19 2 35-6 31-19-4-12-26-6-31 19z" fill="#70145B"/></g>',
    ),
    right: -18,
    bottom: -12,
    linearGradientColors: ['#FEEBF8', '#FCD8EF'],
  },
  // A price tag with a percent sign.
  DEALS: {
    svg: squareArt(
      '<path d="M76 12h52a12 12 0 0 1 12 12v52a14 14 0 0 1-4 10l-58 58a14 14 0 0 1-20 0L8 94a14 14 0 0 1 0-20l58-58a14 14 0 0 1 10-4z" fill="#34A28A"/>' +
        '<path d="M66 16a14 14 0 0 1 10-4h52a12 12 0 0 1 8 3L33 119 8 94a14 14 0 0 1 0-20z" fill="#5FBFA9"/>' +
        '<circle cx="113" cy="39" r="10" fill="#C2EFE2"/>' +
        '<path d="M86 74l-26 34" stroke="#004B3E" stroke-width="7" stroke-linecap="round"/>' +
        '<circle cx="58" cy="84" r="8" stroke="#004B3E" stroke-width="6"/><circle cx="88" cy="98" r="8" stroke="#004B3E" stroke-width="6"/>',
    ),
    right: -20,
    bottom: -16,
    linearGradientColors: ['#E6F9F4', '#C2EFE2'],
  },
};
