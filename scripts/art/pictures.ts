import type { Picture } from './film.ts';
import { markup } from './markup.ts';
import { compress } from './pixels.ts';
import type { Renderer } from './renderer.ts';

/** Renders the embedded bitmaps of animations. */
export const pictureRenderer =
  (renderer: Renderer) =>
  async ({ art, width, height, density }: Picture, pen: number): Promise<string> => {
    const svg = markup(art, { width, height, pen, decimals: 2 });
    const shot = await renderer.render(svg, width * density, height * density);
    return `data:image/png;base64,${compress(shot, 128).toString('base64')}`;
  };
