import { place, type Art } from './draw.ts';
import { markup } from './markup.ts';
import { emblem } from './things.ts';

interface Banner {
  base: { color: string; opacity?: number };
  tint?: string;
  art: Art;
}

function draw({ base, tint, art }: Banner): string {
  const ground = base.opacity === undefined
    ? `<path d="M0 0h358v82H0z" fill="${base.color}"/>`
    : `<path d="M0 0h358v82H0z" fill="#FFFFFF"/><path d="M0 0h358v82H0z" fill="${base.color}" opacity="${base.opacity}"/>`;
  const light = tint
    ? `<defs><radialGradient id="light"><stop offset="0" stop-color="${tint}" stop-opacity=".2"/><stop offset="1" stop-color="${tint}" stop-opacity="0"/></radialGradient></defs><ellipse cx="187" cy="10" rx="170" ry="110" fill="url(#light)"/>`
    : '';
  return markup(art, { width: 358, height: 82, pen: 0.6, under: ground + light });
}

const mark = place(emblem({ fill: '#E84545' }), 179, 41, 28);

export const banners = {
  giftWallet: draw({ base: { color: '#E84545', opacity: 0.1 }, tint: '#E84545', art: mark }),
  cultureWallet: draw({ base: { color: '#F8AD4C', opacity: 0.15 }, tint: '#F8AD4C', art: mark }),
  discountWallet: draw({ base: { color: '#F8E1DC' }, tint: '#ED6E6E', art: mark }),
  holidayWallet: draw({ base: { color: '#FAE9DE' }, tint: '#F6A160', art: mark }),
  ticketWallet: draw({ base: { color: '#FCF2DF' }, tint: '#FFD84F', art: mark }),
  giftGrant: draw({ base: { color: '#E84545', opacity: 0.1 }, tint: '#E84545', art: mark }),
  cultureGrant: draw({ base: { color: '#F8AD4C', opacity: 0.15 }, tint: '#F8AD4C', art: mark }),
  reimbursementGrant: draw({ base: { color: '#FAE9DE' }, tint: '#F6A160', art: mark }),
  holidayGrant: draw({ base: { color: '#FAE9DE' }, tint: '#F6A160', art: mark }),
  eventGrant: draw({ base: { color: '#FCF2DF' }, tint: '#FFD84F', art: mark }),
  defaultGrant: draw({ base: { color: '#FFAA97', opacity: 0.15 }, tint: '#FFAA97', art: mark }),
  mealCard: draw({ base: { color: '#E84545', opacity: 0.1 }, tint: '#E84545', art: mark }),
  emptyMealCard: draw({ base: { color: '#EFF0F1' }, art: mark }),
};
