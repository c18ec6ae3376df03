const artboard = /<rect\b[^>]*\sid="Frame"[^>]*\/>/g;

/** Paints an SVG document in one colour, sizes it, and drops the design tool's artboard. */
export function prepareMarkup(markup: string, color: string, size: number) {
  return markup
    .replaceAll('currentColor', color)
    .replaceAll('width="24"', `width="${size}"`)
    .replaceAll('height="24"', `height="${size}"`)
    .replace(artboard, '');
}
