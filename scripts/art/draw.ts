/**
 * Drawing primitives: a picture is a list of shapes made of cubic curves, which can be exported as
 * markup (banners), pixels (bitmaps) or animation shapes.
 */
export type Point = readonly [number, number];

/** A vertex with its handles, all in absolute coordinates. */
export interface Vertex {
  at: Point;
  in: Point;
  out: Point;
}

export interface Curve {
  closed: boolean;
  points: Vertex[];
}

export interface Shape {
  curves: Curve[];
  fill?: string;
  /** `width` scales with the drawing; `outline` is a multiple of the pen's width. */
  stroke?: { color: string; width: number; outline: number };
  opacity?: number;
  evenOdd?: boolean;
}

export type Art = Shape[];

export interface Style {
  fill?: string | undefined;
  /** Outline as a multiple of the pen's width; 0 for none. */
  line?: number;
  ink?: string;
  opacity?: number;
  evenOdd?: boolean;
}

export const INK = '#080808';

function shape(curves: Curve[], { fill, line = 1, ink = INK, opacity, evenOdd }: Style): Art {
  return [
    {
      curves,
      ...(fill ? { fill } : {}),
      ...(line > 0 ? { stroke: { color: ink, width: 0, outline: line } } : {}),
      ...(opacity === undefined ? {} : { opacity }),
      ...(evenOdd ? { evenOdd } : {}),
    },
  ];
}

export const path = (d: string, style: Style = {}): Art => shape(parsePath(d), style);

/** An unfilled line. */
export const line = (d: string, weight = 1, ink = INK): Art =>
  shape(parsePath(d), { line: weight, ink });

/** A band of the given width along a path, outlined like everything else. */
export function band(d: string, width: number, color: string, outline = 1, ink = INK): Art {
  const curves = parsePath(d);
  const inner: Shape = { curves, stroke: { color, width, outline: 0 } };
  if (outline === 0) return [inner];
  return [{ curves, stroke: { color: ink, width, outline: outline * 2 } }, inner];
}

export function poly(points: readonly Point[], style: Style = {}): Art {
  return shape([toCurve(points)], style);
}

const K = 0.5522847498;

export function ellipse(cx: number, cy: number, rx: number, ry: number, style: Style = {}): Art {
  const [kx, ky] = [rx * K, ry * K];
  const vertex = (x: number, y: number, dx: number, dy: number): Vertex => ({
    at: [x, y],
    in: [x - dx, y - dy],
    out: [x + dx, y + dy],
  });
  const points = [
    vertex(cx, cy - ry, kx, 0),
    vertex(cx + rx, cy, 0, ky),
    vertex(cx, cy + ry, -kx, 0),
    vertex(cx - rx, cy, 0, -ky),
  ];
  return shape([{ closed: true, points }], style);
}

export const circle = (cx: number, cy: number, r: number, style: Style = {}): Art =>
  ellipse(cx, cy, r, r, style);

export function rect(
  x: number,
  y: number,
  width: number,
  height: number,
  radius = 0,
  style: Style = {},
): Art {
  const r = Math.min(radius, width / 2, height / 2);
  if (r === 0) return path(`M${x} ${y}h${width}v${height}h${-width}z`, style);
  return path(
    `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}` +
      `a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}` +
      `v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`,
    style,
  );
}

type Matrix = readonly [number, number, number, number, number, number];

export function transform(art: Art, m: Matrix): Art {
  const apply = ([x, y]: Point): Point => [m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5]];
  const growth = Math.sqrt(Math.abs(m[0] * m[3] - m[1] * m[2]));
  return art.map((shape) => ({
    ...shape,
    curves: shape.curves.map(({ closed, points }) => ({
      closed,
      points: points.map((p) => ({ at: apply(p.at), in: apply(p.in), out: apply(p.out) })),
    })),
    ...(shape.stroke ? { stroke: { ...shape.stroke, width: shape.stroke.width * growth } } : {}),
  }));
}

export const move = (art: Art, x: number, y: number): Art => transform(art, [1, 0, 0, 1, x, y]);

export const scale = (art: Art, sx: number, sy = sx): Art => transform(art, [sx, 0, 0, sy, 0, 0]);

export function turn(art: Art, degrees: number, cx = 0, cy = 0): Art {
  const angle = (degrees * Math.PI) / 180;
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  return transform(art, [c, s, -s, c, cx - c * cx + s * cy, cy - s * cx - c * cy]);
}

/** The bounding box in whole units, lines included. */
export function frameOf(art: Art, pen: number) {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { curves, stroke } of art) {
    const margin = stroke ? (stroke.width + stroke.outline * pen) / 2 : 0;
    for (const { at, in: before, out: after } of curves.flatMap(({ points }) => points)) {
      left = Math.min(left, at[0] - margin, before[0], after[0]);
      right = Math.max(right, at[0] + margin, before[0], after[0]);
      top = Math.min(top, at[1] - margin, before[1], after[1]);
      bottom = Math.max(bottom, at[1] + margin, before[1], after[1]);
    }
  }
  [left, top] = [Math.floor(left), Math.floor(top)];
  return { left, top, width: Math.ceil(right) - left, height: Math.ceil(bottom) - top };
}

/** Blends every colour towards another one; unlike with opacity, nothing behind shows through. */
export function pale(art: Art, towards: string, amount: number): Art {
  const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));
  const target = channels(towards);
  const mix = (hex: string) =>
    `#${channels(hex)
      .map((value, index) => Math.round(value + ((target[index] ?? 0) - value) * amount))
      .map((value) => value.toString(16).padStart(2, '0').toUpperCase())
      .join('')}`;
  return art.map((shape) => ({
    ...shape,
    ...(shape.fill ? { fill: mix(shape.fill) } : {}),
    ...(shape.stroke ? { stroke: { ...shape.stroke, color: mix(shape.stroke.color) } } : {}),
  }));
}

/** Reduces a drawing to `ink`, two greys and white, except for the colours in `keep`. */
export function mono(art: Art, ink: string = INK, keep: readonly string[] = []): Art {
  const grey = (hex: string) => {
    if (keep.includes(hex)) return hex;
    const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) =>
      parseInt(hex.slice(at, at + 2), 16),
    );
    const light = (0.3 * red + 0.59 * green + 0.11 * blue) / 255;
    if (light > 0.9) return '#FFFFFF';
    if (light > 0.62) return '#E5E5E5';
    return light > 0.25 ? '#CCCCCC' : ink;
  };
  return art.map((shape) => ({
    ...shape,
    ...(shape.fill ? { fill: grey(shape.fill) } : {}),
    ...(shape.stroke ? { stroke: { ...shape.stroke, color: grey(shape.stroke.color) } } : {}),
  }));
}

/** Joins overlapping parts into one figure with a common outline. */
export const merge = (parts: Art, color: string, outline = 1, ink = INK): Art => [
  ...parts.map(({ curves, stroke }): Shape => {
    const width = stroke?.outline ? 0 : (stroke?.width ?? 0);
    return {
      curves,
      fill: stroke?.width ? undefined : ink,
      stroke: { color: ink, width, outline: outline * 2 },
    };
  }),
  ...parts.map(({ curves, stroke }): Shape => {
    if (stroke?.width) return { curves, stroke: { color, width: stroke.width, outline: 0 } };
    return { curves, fill: color };
  }),
];

/** Rotates a drawing about its origin, scales it and moves it into place. */
export const place = (art: Art, x: number, y: number, size = 1, degrees = 0): Art =>
  move(scale(turn(art, degrees), size), x, y);

// --- Isometric planes: light falls from the upper left, so tops are lightest, right sides darkest.

const COS = Math.cos(Math.PI / 6);

/** x runs to the lower right, y to the lower left, z up. */
export const iso = (x: number, y: number, z = 0): Point => [(x - y) * COS, (x + y) / 2 - z];

/** Lays a flat drawing on a horizontal plane. */
export function lying(art: Art, x = 0, y = 0, z = 0): Art {
  const [tx, ty] = iso(x, y, z);
  return transform(art, [COS, 0.5, -COS, 0.5, tx, ty]);
}

/** Stands a flat drawing up, facing the lower left. */
export function facingLeft(art: Art, x = 0, y = 0, z = 0): Art {
  const [tx, ty] = iso(x, y, z);
  return transform(art, [COS, 0.5, 0, 1, tx, ty]);
}

const toCurve = (points: readonly Point[]): Curve => ({
  closed: true,
  points: points.map((at) => ({ at, in: at, out: at })),
});

export interface Tones {
  top: string;
  left: string;
  right: string;
}

/** A box with its nearest lower corner at (x + w, y + d, z). */
export function box(
  [x, y, z]: readonly [number, number, number],
  [w, d, h]: readonly [number, number, number],
  { top, left, right }: Tones,
): Art {
  return [
    ...poly(
      [iso(x, y + d, z + h), iso(x + w, y + d, z + h), iso(x + w, y + d, z), iso(x, y + d, z)],
      {
        fill: left,
      },
    ),
    ...poly(
      [iso(x + w, y, z + h), iso(x + w, y + d, z + h), iso(x + w, y + d, z), iso(x + w, y, z)],
      {
        fill: right,
      },
    ),
    ...poly(
      [iso(x, y, z + h), iso(x + w, y, z + h), iso(x + w, y + d, z + h), iso(x, y + d, z + h)],
      {
        fill: top,
      },
    ),
  ];
}

// --- Path data to cubic curves

function parsePath(d: string): Curve[] {
  const tokens = d.match(/[a-z]|[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/gi) ?? [];
  const curves: Curve[] = [];
  let points: Vertex[] = [];
  let [x, y, i] = [0, 0, 0];
  let command = '';
  let lastControl: Point | undefined;
  const number = () => Number(tokens[i++]);
  const finish = (closed: boolean) => {
    if (points.length > 1) curves.push({ closed, points: closed ? joinEnds(points) : points });
    points = [];
  };
  const cubic = (a: Point, b: Point, to: Point) => {
    const last = points.at(-1);
    if (!last) throw new Error(`Path does not start with a move: ${d}`);
    last.out = a;
    points.push({ at: to, in: b, out: to });
    [x, y] = to;
  };
  while (i < tokens.length) {
    const token = tokens[i] ?? '';
    if (/[a-z]/i.test(token)) {
      command = token;
      i += 1;
    } else if (command === 'M') command = 'L';
    else if (command === 'm') command = 'l';
    const [ox, oy] = command === command.toLowerCase() ? [x, y] : [0, 0];
    const point = (): Point => [number() + ox, number() + oy];
    const kind = command.toUpperCase();
    if (kind === 'Z') {
      const start = points[0]?.at ?? [x, y];
      finish(true);
      [x, y] = start;
      points = [{ at: start, in: start, out: start }];
      continue;
    }
    if (kind === 'M') {
      finish(false);
      const at = point();
      points = [{ at, in: at, out: at }];
      [x, y] = at;
    } else if (kind === 'L') {
      const to = point();
      cubic([x, y], to, to);
    } else if (kind === 'H') {
      const to: Point = [number() + ox, y];
      cubic([x, y], to, to);
    } else if (kind === 'V') {
      const to: Point = [x, number() + oy];
      cubic([x, y], to, to);
    } else if (kind === 'C') {
      const [a, b, to] = [point(), point(), point()];
      cubic(a, b, to);
      lastControl = b;
      continue;
    } else if (kind === 'S') {
      const a: Point = lastControl ? [2 * x - lastControl[0], 2 * y - lastControl[1]] : [x, y];
      const [b, to] = [point(), point()];
      cubic(a, b, to);
      lastControl = b;
      continue;
    } else if (kind === 'Q') {
      const [c, to] = [point(), point()];
      cubic(
        [x + (2 / 3) * (c[0] - x), y + (2 / 3) * (c[1] - y)],
        [to[0] + (2 / 3) * (c[0] - to[0]), to[1] + (2 / 3) * (c[1] - to[1])],
        to,
      );
    } else if (kind === 'A') {
      const [rx, ry, rotation, large, sweep] = [number(), number(), number(), number(), number()];
      const to = point();
      for (const [a, b, end] of arc([x, y], to, rx, ry, rotation, large === 1, sweep === 1)) {
        cubic(a, b, end);
      }
    } else throw new Error(`Unknown path command ${command} in ${d}`);
    lastControl = undefined;
  }
  finish(false);
  return curves;
}

function joinEnds(points: Vertex[]): Vertex[] {
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last || points.length < 3) return points;
  if (Math.hypot(first.at[0] - last.at[0], first.at[1] - last.at[1]) > 0.001) return points;
  return [{ ...first, in: last.in }, ...points.slice(1, -1)];
}

function arc(
  from: Point,
  to: Point,
  radiusX: number,
  radiusY: number,
  rotation: number,
  large: boolean,
  sweep: boolean,
): [Point, Point, Point][] {
  const phi = (rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)];
  const [dx, dy] = [(from[0] - to[0]) / 2, (from[1] - to[1]) / 2];
  const [px, py] = [cos * dx + sin * dy, -sin * dx + cos * dy];
  const excess = Math.sqrt((px / radiusX) ** 2 + (py / radiusY) ** 2);
  const [rx, ry] = excess > 1 ? [radiusX * excess, radiusY * excess] : [radiusX, radiusY];
  const over = rx ** 2 * py ** 2 + ry ** 2 * px ** 2;
  const factor =
    Math.sqrt(Math.max(0, (rx ** 2 * ry ** 2 - over) / over)) * (large === sweep ? -1 : 1);
  const [qx, qy] = [(factor * rx * py) / ry, (-factor * ry * px) / rx];
  const centre: Point = [
    cos * qx - sin * qy + (from[0] + to[0]) / 2,
    sin * qx + cos * qy + (from[1] + to[1]) / 2,
  ];
  const start = Math.atan2((py - qy) / ry, (px - qx) / rx);
  let extent = Math.atan2((-py - qy) / ry, (-px - qx) / rx) - start;
  if (sweep && extent < 0) extent += 2 * Math.PI;
  if (!sweep && extent > 0) extent -= 2 * Math.PI;
  const count = Math.ceil(Math.abs(extent) / (Math.PI / 2) - 0.001);
  const step = extent / count;
  const reach = (4 / 3) * Math.tan(step / 4);
  const onEllipse = (u: number, v: number): Point => [
    centre[0] + cos * rx * u - sin * ry * v,
    centre[1] + sin * rx * u + cos * ry * v,
  ];
  return Array.from({ length: count }, (_, index) => {
    const [a, b] = [start + index * step, start + (index + 1) * step];
    return [
      onEllipse(Math.cos(a) - reach * Math.sin(a), Math.sin(a) + reach * Math.cos(a)),
      onEllipse(Math.cos(b) + reach * Math.sin(b), Math.sin(b) - reach * Math.cos(b)),
      index === count - 1 ? to : onEllipse(Math.cos(b), Math.sin(b)),
    ];
  });
}
