/** Style of all icons: a 24-point grid, 2-point strokes, round caps. Legible from 16 points. */
export function createIcon(shapes: string) {
  return (
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" ' +
    `stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`
  );
}

/** An icon of one or more stroked paths. */
export const strokes = (...paths: string[]) =>
  createIcon(paths.map((path) => `<path d="${path}"/>`).join(''));

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** A rectangle with round corners. */
export function box(x: number, y: number, width: number, height: number, corner = 2.5) {
  const across = width - 2 * corner;
  const down = height - 2 * corner;
  const turn = (dx: number, dy: number) => `a${corner} ${corner} 0 0 1 ${dx} ${dy}`;
  return (
    `M${x + corner} ${y}h${across}${turn(corner, corner)}v${down}${turn(-corner, corner)}` +
    `h${-across}${turn(-corner, -corner)}v${-down}${turn(corner, -corner)}z`
  );
}

export const dot = (x: number, y: number) => `M${x} ${y}v.01`;
