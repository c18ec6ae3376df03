/** Objects of daily life, each drawn once and used by banners, bitmaps and films alike. */
import { path, type Art, type Style } from './draw.ts';

/** The mark: a poppy of four petals, centred on the origin, 2 units across. */
export function emblem(style: Style): Art {
  const quarter = (turn: number) => {
    const at = (x: number, y: number) => {
      const [cos, sin] = [[1, 0], [0, 1], [-1, 0], [0, -1]][turn] as [number, number];
      return `${x * cos - y * sin} ${x * sin + y * cos}`;
    };
    return `C${at(0, -0.82)} ${at(0.2, -1)} ${at(0.5, -1)}C${at(0.776, -1)} ${at(1, -0.776)} ${at(1, -0.5)}C${at(1, -0.2)} ${at(0.82, 0)} ${at(0.6, 0)}`;
  };
  return path(`M0-.6${[0, 1, 2, 3].map(quarter).join('')}Z`, style);
}
