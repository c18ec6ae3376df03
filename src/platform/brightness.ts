import type { Brightness } from '@/platform/brightness.types';

const GLOW =
  'position:fixed; inset:0; z-index:9999; pointer-events:none; background:#FFFFFF;' +
  'opacity:0.35; mix-blend-mode:soft-light';

let glow: HTMLElement | undefined;

/** Simulated with a light overlay, and with `data-brightness="1"` for the tests. */
export const brightness: Brightness = {
  get: async () => Number(document.documentElement.dataset.brightness ?? 0.5),
  raise: async () => {
    if (glow || typeof document === 'undefined') return;
    document.documentElement.dataset.brightness = '1';
    glow = document.createElement('div');
    glow.style.cssText = GLOW;
    document.body.append(glow);
  },
  restore: async () => {
    if (!glow) return;
    delete document.documentElement.dataset.brightness;
    glow.remove();
    glow = undefined;
  },
};
