import { circle, place, rect, type Art } from './draw.ts';
import { emblem } from './things.ts';

export interface Bitmap {
  width: number;
  height: number;
  art: Art;
  /** Width of one line of the pen in points. */
  pen?: number;
}

function simple(width: number, height: number, ground?: string): Bitmap {
  const r = Math.min(width, height) * 0.3;
  return {
    width,
    height,
    art: [
      ...(ground ? rect(0, 0, width, height, 0, { fill: ground, line: 0 }) : []),
      ...circle(width / 2, height / 2, r * 1.4, { fill: '#FFD7D3', line: 0 }),
      ...place(emblem({ fill: '#E84545' }), width / 2, height / 2, r),
    ],
  };
}

export const bitmaps: Record<string, Bitmap> = {
  'background-categories.png': simple(390, 300, '#FFEDEB'),
  'tivra-large-mono-white.png': {
    width: 100,
    height: 36,
    art: place(emblem({ fill: '#FFFFFF', line: 0 }), 50, 18, 16),
  },
  'card-food-back.png': simple(358, 226),
  'welcome-screen-background-1.png': simple(390, 844, '#E84545'),
  'welcome-screen-background-2.png': simple(390, 844, '#543CDD'),
  'welcome-screen-background-3.png': simple(390, 844, '#34A28A'),
  'welcome-screen-background-4.png': simple(390, 844, '#E8722E'),
  'default-offerwall-image.png': simple(320, 200, '#FFEDEB'),
  'on-boarding-top-up.png': simple(358, 220),
  'top-up-activation-success.png': simple(358, 217),
  'illu-incomplete-perk.png': simple(49, 91),
  'illu-in-progress-perk.png': simple(49, 91),
  'lock-with-girl.png': simple(172, 172),
  'partnership-banner.png': simple(390, 200, '#EBEDFF'),
  'partnership-grants-create-card.png': simple(120, 120),
  'partnership-grants-use-card.png': simple(120, 120),
  'background.jpg': simple(390, 390, '#FFEDEB'),
  'shop-default-image.png': simple(62, 62, '#FFEDEB'),
  'summary-card-help-modal.png': simple(160, 130),
  'summary-transaction-placeholder-banner-image.png': simple(180, 108, '#FFEDEB'),
  'empty_screen_background.png': simple(390, 480),
  'human_empty.png': simple(200, 200),
};
