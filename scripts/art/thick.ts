import { INK, type Art, type Curve, type Point, type Shape, type Vertex } from './draw.ts';

/** Gives a flat drawing thickness by extruding its first shape by (dx, dy). */
export function thick(art: Art, dx: number, dy: number, side: string): Art {
  const back = ({ at, in: before, out }: Vertex): Vertex => {
    const shift = ([x, y]: Point): Point => [x + dx, y + dy];
    return { at: shift(at), in: shift(out), out: shift(before) };
  };
  const sides = (art[0]?.curves ?? [])
    .flatMap((curve) => visibleStretches(curve, [dx, dy]))
    // Drawn back to front.
    .toSorted((a, b) => nearness(a, [dx, dy]) - nearness(b, [dx, dy]))
    .map((front): Shape => {
      const points = [...front, ...front.toReversed().map(back)];
      return {
        curves: [{ closed: true, points }],
        fill: side,
        stroke: { color: INK, width: 0, outline: 1 },
      };
    });
  return [...sides, ...art];
}

const nearness = (points: readonly Vertex[], [dx, dy]: Point) =>
  points.reduce((sum, { at }) => sum + at[0] * dx + at[1] * dy, 0) / points.length;

/** The parts of an outline whose side is visible once it is extruded along `direction`. */
function visibleStretches(curve: Curve, direction: Point): Vertex[][] {
  const pieces = curve.points.flatMap((from, index) =>
    splitAlong(from, curve.points[(index + 1) % curve.points.length] ?? from, direction),
  );
  const turning = Math.sign(
    pieces.reduce((sum, [from, to]) => sum + from.at[0] * to.at[1] - to.at[0] * from.at[1], 0),
  );
  const visible = pieces.map(([from, to]) => {
    const middle = pointAt(from, to, 0.5);
    const ahead = pointAt(from, to, 0.51);
    const [ex, ey] = [ahead[0] - middle[0], ahead[1] - middle[1]];
    return (ey * direction[0] - ex * direction[1]) * turning > 1e-6;
  });
  const start = visible.findIndex((isVisible, index) => isVisible && !visible.at(index - 1));
  const stretches: Vertex[][] = [];
  pieces.forEach((_, step) => {
    const index = (start + step) % pieces.length;
    const [from, to] = pieces[index] ?? [];
    if (!from || !to || !visible[index]) return;
    const last = stretches.at(-1);
    const joint = last?.at(-1);
    if (last && joint && visible.at(index - 1)) {
      last.splice(-1, 1, { ...joint, out: from.out }, to);
    } else {
      stretches.push([from, to]);
    }
  });
  return stretches.map((points) =>
    points.map((point, index) => ({
      ...point,
      ...(index === 0 ? { in: point.at } : {}),
      ...(index === points.length - 1 ? { out: point.at } : {}),
    })),
  );
}

/** Splits a segment where it is parallel to `direction`: there its side becomes visible. */
function splitAlong(from: Vertex, to: Vertex, [dx, dy]: Point): [Vertex, Vertex][] {
  const across = (a: Point, b: Point) => (b[0] - a[0]) * dy - (b[1] - a[1]) * dx;
  const [a, b, c] = [across(from.at, from.out), across(from.out, to.in), across(to.in, to.at)];
  const [square, double] = [a - 2 * b + c, 2 * (b - a)];
  const root = Math.sqrt(double * double - 4 * square * a);
  const cuts =
    Math.abs(square) < 1e-9
      ? [-a / double]
      : [-1, 1].map((s) => (-double + s * root) / (2 * square));
  const inside = cuts.filter((t) => t > 0.001 && t < 0.999).toSorted((x, y) => x - y);
  const pieces: [Vertex, Vertex][] = [];
  let [start, done] = [from, 0];
  for (const t of inside) {
    const [left, right] = split(start, to, (t - done) / (1 - done));
    pieces.push(left);
    [start, to] = right;
    done = t;
  }
  return [...pieces, [start, to]];
}

const between = (a: Point, b: Point, t: number): Point => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
];

function split(from: Vertex, to: Vertex, t: number): [[Vertex, Vertex], [Vertex, Vertex]] {
  const [a, b, c] = [
    between(from.at, from.out, t),
    between(from.out, to.in, t),
    between(to.in, to.at, t),
  ];
  const [left, right] = [between(a, b, t), between(b, c, t)];
  const middle: Vertex = { at: between(left, right, t), in: left, out: right };
  return [
    [{ ...from, out: a }, middle],
    [middle, { ...to, in: c }],
  ];
}

const pointAt = (from: Vertex, to: Vertex, t: number): Point => split(from, to, t)[0][1].at;
