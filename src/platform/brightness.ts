import type { Brightness } from '@/platform/brightness.types';

const USUAL = '0.4';
const GLOW =
  'position:fixed; inset:0; z-index:9999; pointer-events:none; background:#FFFFFF;' +
  'opacity:0.35; mix-blend-mode:soft-light';

let glow: HTMLElement | undefined;

function light(value: string) {
  if (typeof document === 'undefined') return;
  document.documentElement.dataset.brightness = value;
}

/** The page tells its light as `data-brightness`, and glows a little at 1. */
export const brightness: Brightness = {
  raise: async () => {
    light('1');
    if (glow || typeof document === 'undefined') return;
    glow = document.createElement('div');
    glow.style.cssText = GLOW;
    document.body.append(glow);
  },
  restore: async () => {
    light(USUAL);
    glow?.remove();
    glow = undefined;
  },
};

light(USUAL);
