import { scale, type Point } from '../draw.ts';
import type { Film } from '../film.ts';
import * as things from '../things/index.ts';

interface Walk {
  look: things.Look;
  /** Where the feet touch the ground. */
  at: Point;
  size: number;
  /** The frames in which a foot comes down. */
  steps: readonly number[];
  /** Starts and ends with both feet together; otherwise, the walk loops. */
  stops?: boolean;
}

type Swing = readonly (readonly [frame: number, degrees: number])[];

/** A limb's swing, half a cycle per step. */
export const swing = ({ steps, stops = false }: Walk, degrees: number): Swing =>
  steps.map((frame, index) => {
    const isStanding = stops && (index === 0 || index === steps.length - 1);
    return [frame, isStanding ? 0 : degrees * (index % 2 === 0 ? 1 : -1)];
  });

/** A person who walks to the right, on the spot. Arms hang on the layer "upper body". */
export function walk(film: Film, walker: Walk): Film {
  const { look, at, size, steps, stops = false } = walker;
  const { behind, front } = things.head(look, 3.5);
  const last = steps.length - 1;
  const low = (index: number) => (stops && (index === 0 || index === last) ? 0 : 1.6 * size);
  const bob = steps.flatMap((frame, index): [number, Point][] => {
    const next = steps[index + 1];
    const down: [number, Point] = [frame, [0, low(index)]];
    return next === undefined ? [down] : [down, [(frame + next) / 2, [0, -0.8 * size]]];
  });
  film.carrier({ name: 'person', at }).carrier({ name: 'upper body', parent: 'person', at: bob });
  for (const [name, x, degrees] of [
    ['far leg', 4, -23],
    ['near leg', -4, 23],
  ] as const) {
    film.draw(scale(things.leg(look), size), {
      name,
      parent: 'person',
      at: [x * size, -38 * size],
      turn: swing(walker, degrees),
    });
  }
  return film.draw(scale([...behind, ...things.torso(look), ...front], size), {
    name: 'body',
    parent: 'upper body',
  });
}
