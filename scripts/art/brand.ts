import { circle, place, rect } from './draw.ts';
import type { Bitmap } from './bitmaps.ts';
import { emblem } from './things/index.ts';

const POPPY = '#E84545';
const mark = (fill: string, size: number, canvas = 1024) =>
  place(emblem({ fill, line: 0 }), canvas / 2, canvas / 2, size);

export const brand: Record<string, Bitmap> = {
  'icon.png': {
    width: 1024,
    height: 1024,
    art: [...rect(0, 0, 1024, 1024, 0, { fill: POPPY, line: 0 }), ...mark('#FFFFFF', 300)],
  },
  'adaptive-foreground.png': { width: 1024, height: 1024, art: mark('#FFFFFF', 230) },
  'adaptive-monochrome.png': { width: 1024, height: 1024, art: mark('#FFFFFF', 230) },
  'splash.png': { width: 512, height: 512, art: mark(POPPY, 200, 512) },
  'favicon.png': {
    width: 48,
    height: 48,
    art: [...circle(24, 24, 24, { fill: POPPY, line: 0 }), ...mark('#FFFFFF', 16.5, 48)],
  },
};
