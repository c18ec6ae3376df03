import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { JSDOM } from 'jsdom';
import type { LottiePlayer } from 'lottie-web';

import type { AnimationDocument, AnimationSource } from './AnimationProps';
import { Assets } from './Assets';

const lazy = Object.entries(Assets).filter(
  (entry): entry is [string, () => Promise<AnimationDocument>] => typeof entry[1] === 'function',
);
const animations: [string, AnimationSource][] = [
  ['TIVRA_SPINNER', Assets.TIVRA_SPINNER],
  ['CONNECTION', Assets.CONNECTION],
  ...lazy,
];

const browser = new JSDOM().window;

function loadPlayer(): LottiePlayer {
  Object.assign(globalThis, { document: browser.document });
  // lottie-web draws to a canvas on import, which jsdom doesn't implement.
  Object.defineProperty(browser.HTMLCanvasElement.prototype, 'getContext', {
    value: () => ({ fillRect: () => {} }),
  });
  return jest.requireActual('lottie-web/build/player/lottie_light');
}

const player = loadPlayer();

it('has every animation', () => {
  expect(animations).toHaveLength(23);
});

it.each(animations)('%s shows every layer and completes once', async (_name, source) => {
  const document = typeof source === 'function' ? await source() : source;
  const pictures = document.assets.map((asset) => asset.id);
  for (const { nm, ip, op, refId } of document.layers) {
    expect({ nm, shown: ip < op && op <= document.op }).toEqual({ nm, shown: true });
    if (refId !== undefined) expect(pictures).toContain(refId);
  }

  const container = browser.document.createElement('div');
  const item = player.loadAnimation({
    container,
    renderer: 'svg',
    loop: false,
    autoplay: false,
    animationData: structuredClone(document),
  });
  const end = jest.fn();
  item.addEventListener('complete', end);
  for (let frame = 0; frame < document.op; frame += 5) item.goToAndStop(frame, true);
  expect(container.querySelectorAll('path, image').length).toBeGreaterThan(0);
  expect(container.querySelectorAll('[d*=NaN], [transform*=NaN]')).toHaveLength(0);
  expect(end).not.toHaveBeenCalled();

  const ended = new Promise((resolve) => item.addEventListener('complete', resolve));
  item.setSpeed(1000);
  item.play();
  await ended;
  expect(end).toHaveBeenCalledTimes(1);
  item.destroy();
});

const folder = join(__dirname, 'images');
const sizeOf = (file: string) => {
  const bytes = readFileSync(join(folder, file));
  return [bytes.readUInt32BE(16), bytes.readUInt32BE(20)] as const;
};

it.each(readdirSync(folder).filter((file) => /^[^@]+\.png$/.test(file)))(
  '%s has @2x and @3x files',
  (file) => {
    const [width, height] = sizeOf(file);
    for (const density of [2, 3]) {
      const twin = sizeOf(file.replace('.png', `@${density}x.png`));
      expect(twin).toEqual([width * density, height * density]);
    }
  },
);

it('adds no more than 4 MB to the app', () => {
  const sizes = ['animations', 'illustrations', 'images'].flatMap((kind) =>
    readdirSync(join(__dirname, kind)).map((file) => statSync(join(__dirname, kind, file)).size),
  );
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(4_000_000);
});
