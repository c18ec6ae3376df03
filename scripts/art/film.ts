import { frameOf, move, type Art, type Curve, type Point, type Shape } from './draw.ts';
import { round } from './markup.ts';

/** How a value leaves a keyframe and reaches the next one: a cubic Bézier, as in CSS. */
export type Ease = readonly [number, number, number, number];

export const LINEAR: Ease = [0.333, 0.333, 0.667, 0.667];
export const EASE: Ease = [0.42, 0, 0.58, 1];
export const OUT: Ease = [0.16, 0.8, 0.3, 1];
export const IN: Ease = [0.6, 0, 0.85, 0.3];
/** Overshoots a little. */
export const BACK: Ease = [0.3, 1.35, 0.6, 1];
export const HOLD = 'hold';

type Value = number | Point;
type Key<V extends Value> = readonly [frame: number, value: V, ease?: Ease | typeof HOLD];

/** A fixed value, or keyframes; each one's ease leads to the next. */
export type Motion<V extends Value> = V | readonly Key<V>[];

export interface LayerOptions {
  name: string;
  /** Where the layer's pivot lies on the canvas (or on its parent). */
  at?: Motion<Point>;
  /** The point that the layer rotates and scales around. */
  pivot?: Point;
  /** 1 is the size as drawn. */
  size?: Motion<number | Point>;
  turn?: Motion<number>;
  /** 0 to 1. */
  opacity?: Motion<number>;
  from?: number;
  to?: number;
  parent?: string;
  hidden?: boolean;
  /** How much of every line is drawn, 0 to 1, from its start. */
  drawn?: Motion<number>;
}

export interface FilmOptions {
  name: string;
  width: number;
  height: number;
  frames: number;
  rate?: number;
  version?: string;
  /** Width of one line of the pen. */
  pen?: number;
}

/** A drawing that is embedded as a bitmap. */
export interface Picture {
  id: string;
  /** Pixels per canvas unit. */
  density: number;
  width: number;
  height: number;
  art: Art;
}

type Json = string | number | boolean | Json[] | { [key: string]: Json | undefined };

/** Builds an animation document; later layers are drawn on top. */
export class Film {
  private readonly layers: { name: string; json: { [key: string]: Json | undefined } }[] = [];
  private readonly pictures = new Map<string, Picture>();
  private readonly stills: number[] = [];
  private readonly options: Required<FilmOptions>;

  constructor(options: FilmOptions) {
    this.options = { rate: 29.97, version: '5.7.11', pen: 4, ...options };
  }

  get name() {
    return this.options.name;
  }

  get frames() {
    return this.options.frames;
  }

  draw(art: Art, options: LayerOptions): this {
    const shapes = art.map((shape) => this.shape(shape, options.drawn)).reverse();
    return this.add(4, options, { shapes });
  }

  /** An invisible layer that moves the layers naming it as their parent. */
  carrier(options: LayerOptions): this {
    return this.add(3, options, {});
  }

  /** Adds a drawing as one bitmap, which is cheaper to animate than many shapes. */
  picture(art: Art, options: LayerOptions & { density?: number; id?: string }): this {
    const { density = 1, id = options.name, ...layer } = options;
    const { left, top, width, height } = frameOf(art, this.options.pen);
    const isNew = !this.pictures.has(id);
    if (isNew) this.pictures.set(id, { id, density, width, height, art: move(art, -left, -top) });
    const [x, y] = layer.pivot ?? [0, 0];
    const pivot: Point = [(x - left) * density, (y - top) * density];
    return this.add(2, { ...layer, pivot }, { refId: id }, density);
  }

  /** A frame to show to people who prefer reduced motion. */
  still(frame: number): this {
    this.stills.push(frame);
    return this;
  }

  get pen() {
    return this.options.pen;
  }

  /** The finished document; `pixels` turns a picture into a PNG data URL. */
  async document(pixels: (picture: Picture, pen: number) => Promise<string>): Promise<Json> {
    const { name, width, height, frames, rate, version } = this.options;
    const numbers = new Map(this.layers.map((layer, index) => [layer.name, index + 1]));
    if (numbers.size !== this.layers.length) throw new Error(`${name}: two layers share a name`);
    const layers = this.layers.map(({ json }, index) => {
      const { parent, ...rest } = json;
      if (typeof parent !== 'string') return { ...rest, ind: index + 1 };
      const number = numbers.get(parent);
      if (!number) throw new Error(`${name}: no layer is called ${parent}`);
      return { ...rest, ind: index + 1, parent: number };
    });
    const assets: Json[] = [];
    for (const picture of this.pictures.values()) {
      const { id, density } = picture;
      const [w, h] = [picture.width * density, picture.height * density];
      assets.push({ id, w, h, u: '', p: await pixels(picture, this.options.pen), e: 1 });
    }
    const markers = this.stills.map((tm, index) => ({ cm: `still ${index + 1}`, tm, dr: 0 }));
    const page = { v: version, fr: rate, ip: 0, op: frames, w: width, h: height, nm: name, ddd: 0 };
    return { ...page, assets, layers: layers.reverse(), markers };
  }

  private add(
    kind: number,
    options: LayerOptions,
    content: { [key: string]: Json },
    density = 1,
  ): this {
    const { name, at = [0, 0], pivot = [0, 0], size = 1, turn = 0, opacity = 1 } = options;
    const { from = 0, to = this.options.frames, parent, hidden } = options;
    this.layers.push({
      name,
      json: {
        ddd: 0,
        ty: kind,
        nm: name,
        ...(parent ? { parent } : {}),
        ...(hidden ? { hd: true } : {}),
        sr: 1,
        ks: {
          o: animated(opacity, (value: number) => [round(value * 100, 1)]),
          r: animated(turn, (value: number) => [round(value, 2)]),
          p: animated(at, (value: Point) => [round(value[0], 2), round(value[1], 2), 0]),
          a: { a: 0, k: [round(pivot[0], 2), round(pivot[1], 2), 0] },
          s: animated(size, (value: Value) => {
            const [x, y] = typeof value === 'number' ? [value, value] : value;
            return [round((x * 100) / density, 1), round((y * 100) / density, 1), 100];
          }),
        },
        ao: 0,
        ...content,
        ip: from,
        op: to,
        st: 0,
        bm: 0,
      },
    });
    return this;
  }

  private shape({ curves, fill, stroke, opacity = 1, evenOdd }: Shape, drawn?: Motion<number>) {
    const parts: Json[] = curves.map((curve) => ({ ty: 'sh', ks: { a: 0, k: bezier(curve) } }));
    if (drawn !== undefined && stroke) {
      const end = animated(drawn, (value: number) => [round(value * 100, 1)]);
      parts.push({ ty: 'tm', s: still(0), e: end, o: still(0), m: 1 });
    }
    if (stroke) {
      const width = round(stroke.width + stroke.outline * this.options.pen, 2);
      parts.push({
        ty: 'st',
        c: still(color(stroke.color)),
        o: still(100),
        w: still(width),
        lc: 2,
        lj: 2,
      });
    }
    if (fill) {
      parts.push({ ty: 'fl', c: still(color(fill)), o: still(100), r: evenOdd ? 2 : 1 });
    }
    const transform = {
      ty: 'tr',
      p: still([0, 0]),
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(round(opacity * 100, 1)),
      sk: still(0),
      sa: still(0),
    };
    return { ty: 'gr', it: [...parts, transform] };
  }
}

const still = (k: Json): Json => ({ a: 0, k });

function isKeys<V extends Value>(motion: Motion<V>): motion is readonly Key<V>[] {
  return Array.isArray(motion) && Array.isArray(motion[0]);
}

function animated<V extends Value>(motion: Motion<V>, write: (value: V) => number[]): Json {
  if (!isKeys(motion)) {
    const value = write(motion);
    return still(value.length === 1 ? (value[0] ?? 0) : value);
  }
  const keys = motion.map(([frame, value, ease = EASE], index): Json => {
    const key = { t: frame, s: write(value) };
    if (index === motion.length - 1) return key;
    if (ease === HOLD) return { ...key, h: 1 };
    const [ox, oy, ix, iy] = ease;
    return { ...key, o: { x: [ox], y: [oy] }, i: { x: [ix], y: [iy] } };
  });
  return { a: 1, k: keys };
}

function color(hex: string): number[] {
  return [1, 3, 5].map((at) => round(parseInt(hex.slice(at, at + 2), 16) / 255, 4)).concat(1);
}

function bezier({ closed, points }: Curve): Json {
  const off = (a: Point, b: Point) => [round(a[0] - b[0], 2), round(a[1] - b[1], 2)];
  return {
    c: closed,
    v: points.map(({ at }) => [round(at[0], 2), round(at[1], 2)]),
    i: points.map((point) => off(point.in, point.at)),
    o: points.map((point) => off(point.out, point.at)),
  };
}
