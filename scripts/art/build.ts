/** `npm run art`: regenerates the art in src/assets. README.md explains how to select a part. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { banners } from './banners.ts';
import { bitmaps, type Bitmap } from './bitmaps.ts';
import { brand } from './brand.ts';
import { films } from './films/index.ts';
import { markup } from './markup.ts';
import { pictureRenderer } from './pictures.ts';
import { compress } from './pixels.ts';
import { startRenderer, type Renderer } from './renderer.ts';
import { spotMarkup } from './spots.ts';

const assets = join(import.meta.dirname, '../../src/assets');

function write(folder: string, file: string, content: string | Buffer) {
  mkdirSync(join(assets, folder), { recursive: true });
  writeFileSync(join(assets, folder, file), content);
}

function buildIllustrations() {
  for (const [name, svg] of Object.entries({ ...banners, ...spotMarkup })) {
    write(
      'illustrations',
      `${name}.ts`,
      `// Drawn by scripts/art\nexport const ${name} =\n  '${svg}';\n`,
    );
  }
}

/** Spares the type checker from reading the documents. */
const declaration = `import type { AnimationDocument } from '../AnimationProps';

declare const animation: AnimationDocument;
export default animation;
`;

async function buildAnimations(renderer: Renderer, filter: string) {
  for (const film of films) {
    if (!film.name.includes(filter)) continue;
    const document = await film.document(pictureRenderer(renderer));
    write('animations', `${film.name}.json`, `${JSON.stringify(document)}\n`);
    write('animations', `${film.name}.d.json.ts`, declaration);
  }
}

async function render(renderer: Renderer, file: string, bitmap: Bitmap, density: number) {
  const { width, height, art, pen = 1 } = bitmap;
  const svg = markup(art, { width, height, pen, decimals: 2 });
  const jpeg = file.endsWith('.jpg');
  const shot = await renderer.render(svg, width * density, height * density, jpeg ? 'jpeg' : 'png');
  return jpeg ? shot : compress(shot);
}

async function buildImages(renderer: Renderer, filter: string) {
  for (const [file, bitmap] of Object.entries(bitmaps)) {
    if (!file.includes(filter)) continue;
    for (const density of [1, 2, 3]) {
      const name = density === 1 ? file : file.replace('.', `@${density}x.`);
      write('images', name, await render(renderer, file, bitmap, density));
    }
  }
}

async function buildBrand(renderer: Renderer) {
  for (const [file, bitmap] of Object.entries(brand)) {
    write('brand', file, await render(renderer, file, bitmap, 1));
  }
}

const [kind = 'all', filter = ''] = process.argv.slice(2);
const isRequested = (name: string) => kind === 'all' || kind === name;

const renderer = await startRenderer();
if (isRequested('illustrations')) buildIllustrations();
if (isRequested('animations')) await buildAnimations(renderer, filter);
if (isRequested('images')) await buildImages(renderer, filter);
if (isRequested('brand')) await buildBrand(renderer);
await renderer.stop();
