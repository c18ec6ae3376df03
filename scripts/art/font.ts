import { readFileSync } from 'node:fs';

/** The parts of a TrueType font needed to draw text from its outlines. */
export interface Font {
  unitsPerEm: number;
  glyphOf: (character: string) => number;
  advanceOf: (glyph: number) => number;
  /** How much closer a letter stands to the one before it: below 0 for "AV". */
  kerningOf: (before: number, glyph: number) => number;
  /** Path data; y grows upwards from the baseline. */
  outlineOf: (glyph: number) => string;
}

const opened = new Map<string, Font>();

export function openFont(path: string): Font {
  const font = opened.get(path) ?? readFont(readFileSync(path));
  opened.set(path, font);
  return font;
}

interface Outline {
  x: number;
  y: number;
  onCurve: boolean;
}

function readFont(file: Buffer): Font {
  const tables = new Map<string, number>();
  for (let index = 0; index < file.readUInt16BE(4); index += 1) {
    const record = 12 + index * 16;
    tables.set(file.toString('latin1', record, record + 4), file.readUInt32BE(record + 8));
  }
  const table = (name: string) => {
    const at = tables.get(name);
    if (at === undefined) throw new Error(`The font has no ${name} table`);
    return at;
  };
  const [head, loca, glyf, hmtx] = ['head', 'loca', 'glyf', 'hmtx'].map(table) as [
    number,
    number,
    number,
    number,
  ];
  const longOffsets = file.readInt16BE(head + 50) === 1;
  const metrics = file.readUInt16BE(table('hhea') + 34);

  const offset = (glyph: number) =>
    longOffsets ? file.readUInt32BE(loca + glyph * 4) : file.readUInt16BE(loca + glyph * 2) * 2;

  function contours(glyph: number): Outline[][] {
    const [start, end] = [glyf + offset(glyph), glyf + offset(glyph + 1)];
    if (start === end) return [];
    const count = file.readInt16BE(start);
    return count < 0 ? parts(start + 10) : simple(start + 10, count);
  }

  function parts(from: number): Outline[][] {
    const found: Outline[][] = [];
    let [at, more] = [from, true];
    while (more) {
      const flags = file.readUInt16BE(at);
      const glyph = file.readUInt16BE(at + 2);
      const words = (flags & 1) !== 0;
      const dx = words ? file.readInt16BE(at + 4) : file.readInt8(at + 4);
      const dy = words ? file.readInt16BE(at + 6) : file.readInt8(at + 5);
      at += words ? 8 : 6;
      if (flags & 0x08) at += 2;
      else if (flags & 0x40) at += 4;
      else if (flags & 0x80) at += 8;
      found.push(
        ...contours(glyph).map((ring) => ring.map((p) => ({ ...p, x: p.x + dx, y: p.y + dy }))),
      );
      more = (flags & 0x20) !== 0;
    }
    return found;
  }

  function simple(from: number, count: number): Outline[][] {
    const ends = Array.from({ length: count }, (_, index) => file.readUInt16BE(from + index * 2));
    const total = (ends.at(-1) ?? -1) + 1;
    let at = from + count * 2;
    at += 2 + file.readUInt16BE(at);
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = file[at++] ?? 0;
      const times = flag & 8 ? (file[at++] ?? 0) + 1 : 1;
      for (let time = 0; time < times; time += 1) flags.push(flag);
    }
    const axis = (short: number, sameOrPositive: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) value += (file[at++] ?? 0) * (flag & sameOrPositive ? 1 : -1);
        else if (!(flag & sameOrPositive)) {
          value += file.readInt16BE(at);
          at += 2;
        }
        return value;
      });
    };
    const xs = axis(2, 16);
    const ys = axis(4, 32);
    const all = flags.map((flag, index) => ({
      x: xs[index] ?? 0,
      y: ys[index] ?? 0,
      onCurve: (flag & 1) === 1,
    }));
    return ends.map((end, index) =>
      all.slice(index === 0 ? 0 : (ends[index - 1] ?? 0) + 1, end + 1),
    );
  }

  return {
    unitsPerEm: file.readUInt16BE(head + 18),
    glyphOf: readCharacters(file, table('cmap')),
    advanceOf: (glyph) => file.readUInt16BE(hmtx + Math.min(glyph, metrics - 1) * 4),
    kerningOf: readKerning(file, tables.get('kern')),
    outlineOf: (glyph) => contours(glyph).map(toPath).join(''),
  };
}

function readKerning(file: Buffer, kern: number | undefined) {
  const pairs = new Map<number, number>();
  const count = kern === undefined ? 0 : file.readUInt16BE(kern + 10);
  for (let index = 0; index < count; index += 1) {
    const pair = (kern ?? 0) + 18 + index * 6;
    pairs.set(file.readUInt32BE(pair), file.readInt16BE(pair + 4));
  }
  return (before: number, glyph: number) => pairs.get(before * 0x10000 + glyph) ?? 0;
}

function readCharacters(file: Buffer, cmap: number): (character: string) => number {
  const subtables = Array.from({ length: file.readUInt16BE(cmap + 2) }, (_, index) => {
    return cmap + file.readUInt32BE(cmap + 8 + index * 8);
  });
  const at = subtables.find((offset) => file.readUInt16BE(offset) === 4);
  if (at === undefined) throw new Error('The font has no character table of format 4');
  const segments = file.readUInt16BE(at + 6) / 2;
  const column = (index: number) => at + 14 + index * segments * 2 + (index > 0 ? 2 : 0);
  return (character) => {
    const code = character.codePointAt(0) ?? 0;
    for (let index = 0; index < segments; index += 1) {
      if (file.readUInt16BE(column(0) + index * 2) < code) continue;
      const start = file.readUInt16BE(column(1) + index * 2);
      if (start > code) break;
      const delta = file.readUInt16BE(column(2) + index * 2);
      const rangeOffset = column(3) + index * 2;
      const range = file.readUInt16BE(rangeOffset);
      const glyph =
        range === 0 ? code : file.readUInt16BE(rangeOffset + range + (code - start) * 2);
      if (glyph !== 0) return (glyph + delta) & 0xffff;
      break;
    }
    throw new Error(`The font has no letter ${character}`);
  };
}

/** TrueType implies a point on the curve halfway between two points off it. */
function toPath(ring: Outline[]): string {
  const points = ring.flatMap((point, index): Outline[] => {
    const next = ring[(index + 1) % ring.length] ?? point;
    if (point.onCurve || next.onCurve) return [point];
    return [point, { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, onCurve: true }];
  });
  const first = points.findIndex(({ onCurve }) => onCurve);
  const ordered = [...points.slice(first), ...points.slice(0, first)];
  const [start] = ordered;
  if (!start) return '';
  let d = `M${start.x} ${start.y}`;
  for (let index = 1; index <= ordered.length; index += 1) {
    const point = ordered[index % ordered.length] ?? start;
    if (point.onCurve) d += index < ordered.length ? `L${point.x} ${point.y}` : '';
    else {
      const to = ordered[(index + 1) % ordered.length] ?? start;
      d += `Q${point.x} ${point.y} ${to.x} ${to.y}`;
      index += 1;
    }
  }
  return `${d}Z`;
}
