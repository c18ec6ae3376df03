import { move, path, place, scale, type Art, type Point, type Style } from '../draw.ts';
import { lettering } from '../lettering.ts';
import { paint } from '../paint.ts';
import { thick } from '../thick.ts';

/** The mark: a poppy of four petals, centred on the origin, 2 units across. */
export function emblem(style: Style): Art {
  const quarter = (turns: number) => {
    const at = (x: number, y: number) => {
      const [cos, sin] = [
        [1, 0],
        [0, 1],
        [-1, 0],
        [0, -1],
      ][turns] as [number, number];
      return `${x * cos - y * sin} ${x * sin + y * cos}`;
    };
    return (
      `C${at(0, -0.82)} ${at(0.2, -1)} ${at(0.5, -1)}` +
      `C${at(0.776, -1)} ${at(1, -0.776)} ${at(1, -0.5)}` +
      `C${at(1, -0.2)} ${at(0.82, 0)} ${at(0.6, 0)}`
    );
  };
  return path(`M0-.6${[0, 1, 2, 3].map(quarter).join('')}Z`, style);
}

export function cloud(size = 1): Art {
  return scale(
    path(
      'M-17 7c-5 0-8-3-8-6.500s3-6.5 7-6.500c1-5 5-8 10-8c4.5 0 8 2.5 9.5 6c1-.5 2-.8 3.5-.8c4 0 7 3 7 6.800c3.5.3 6 2 6 4.700c0 2.8-2.5 4.3-5.5 4.300z',
      {
        fill: paint.white,
      },
    ),
    size,
  );
}

/** The mark as a solid figure standing on the origin. */
export function standingEmblem(size = 26): Art {
  const mark = scale(emblem({ fill: paint.poppy }), size);
  const shine = path(
    `M${-size * 0.8} ${-size * 0.5}A${size * 0.32} ${size * 0.32} 0 0 1 ${-size * 0.5} ${-size * 0.8}`,
    {
      ink: paint.coral,
      line: 4,
    },
  );
  return move(thick([...mark, ...shine], size * 0.26, size * 0.14, paint.wine), 0, -size);
}

/** The name in its parts, so that films can assemble it; 100 wide, its centre on the origin. */
export function wordmarkParts(color: string): { letters: Art[]; dot: { at: Point; size: number } } {
  const written = lettering('tıvra', { size: 43, fill: color });
  const xs = (art: Art) =>
    art.flatMap(({ curves }) => curves.flatMap(({ points }) => points.map(({ at }) => at[0])));
  const [left, right] = [Math.min(...xs(written)), Math.max(...xs(written))];
  const stem = xs(written.slice(1, 2));
  const grow = 100 / (right - left);
  const [x, y] = [-(left + right) / 2, 13];
  const middle = (Math.min(...stem) + Math.max(...stem)) / 2;
  return {
    letters: written.map((letter) => scale(move([letter], x, y), grow)),
    dot: { at: [(middle + x) * grow, (y - 32.4) * grow], size: 5.4 * grow },
  };
}

/** The name, the mark as the dot of its i. */
export function wordmark(color: string): Art {
  const { letters, dot } = wordmarkParts(color);
  return [...letters.flat(), ...place(emblem({ fill: color, line: 0 }), ...dot.at, dot.size)];
}
