import { deflateSync, inflateSync } from 'node:zlib';

interface Pixels {
  width: number;
  height: number;
  /** Red, green, blue, alpha of every pixel, row by row. */
  data: Uint8Array;
}

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);

/** Converts a screenshot to a palette PNG: enough for flat art, at a fifth of the size. */
export const compress = (screenshot: Buffer, colors = 256): Buffer =>
  encode(decode(screenshot), colors);

function decode(file: Buffer): Pixels {
  const parts: Buffer[] = [];
  let [width, height, channels] = [0, 0, 4];
  for (let at = 8; at < file.length;) {
    const length = file.readUInt32BE(at);
    const kind = file.toString('latin1', at + 4, at + 8);
    const body = file.subarray(at + 8, at + 8 + length);
    if (kind === 'IHDR') {
      width = body.readUInt32BE(0);
      height = body.readUInt32BE(4);
      channels = body[9] === 6 ? 4 : 3;
    }
    if (kind === 'IDAT') parts.push(body);
    at += length + 12;
  }
  const raw = inflateSync(Buffer.concat(parts));
  const stride = width * channels;
  const rows = new Uint8Array(stride * height);
  for (let y = 0; y < height; y += 1) {
    const filter = raw[y * (stride + 1)];
    for (let x = 0; x < stride; x += 1) {
      const here = y * stride + x;
      const left = x >= channels ? (rows[here - channels] ?? 0) : 0;
      const up = y > 0 ? (rows[here - stride] ?? 0) : 0;
      const corner = x >= channels && y > 0 ? (rows[here - stride - channels] ?? 0) : 0;
      const value = raw[y * (stride + 1) + 1 + x] ?? 0;
      rows[here] = value + predict(filter, left, up, corner);
    }
  }
  if (channels === 4) return { width, height, data: rows };
  const data = new Uint8Array(width * height * 4).fill(255);
  for (let i = 0; i < width * height; i += 1) data.set(rows.subarray(i * 3, i * 3 + 3), i * 4);
  return { width, height, data };
}

function predict(filter: number | undefined, left: number, up: number, corner: number): number {
  if (filter === 1) return left;
  if (filter === 2) return up;
  if (filter === 3) return (left + up) >> 1;
  if (filter !== 4) return 0;
  const guess = left + up - corner;
  const [a, b, c] = [Math.abs(guess - left), Math.abs(guess - up), Math.abs(guess - corner)];
  if (a <= b && a <= c) return left;
  return b <= c ? up : corner;
}

interface Tint {
  color: readonly [number, number, number, number];
  count: number;
}

function encode({ width, height, data }: Pixels, colors: number): Buffer {
  const view = new DataView(data.buffer, data.byteOffset, data.byteLength);
  const counts = new Map<number, number>();
  for (let i = 0; i < data.length; i += 4) {
    const key = data[i + 3] === 0 ? 0 : view.getUint32(i);
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const tints = [...counts].map(([key, count]): Tint => ({
    color: [key >>> 24, (key >>> 16) & 255, (key >>> 8) & 255, key & 255],
    count,
  }));
  const palette = choosePalette(tints, colors);
  const nearest = new Map<number, number>();
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      const i = (y * width + x) * 4;
      const key = data[i + 3] === 0 ? 0 : view.getUint32(i);
      let index = nearest.get(key);
      if (index === undefined) {
        index = closest(palette, [key >>> 24, (key >>> 16) & 255, (key >>> 8) & 255, key & 255]);
        nearest.set(key, index);
      }
      rows[y * (width + 1) + 1 + x] = index;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(([r, g, b]) => [r, g, b]))),
    // App icons must not contain any transparency data.
    ...(palette.some(([, , , a]) => a < 255)
      ? [chunk('tRNS', Buffer.from(palette.map(([, , , a]) => a)))]
      : []),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

type Color = Tint['color'];

/** Median cut, where the most used colours (the flat areas) keep their exact value. */
function choosePalette(tints: Tint[], size: number): Color[] {
  if (tints.length <= size) return tints.map(({ color }) => color);
  const sorted = tints.toSorted((a, b) => b.count - a.count);
  const flat = sorted.slice(0, size / 4);
  const boxes: Tint[][] = [sorted.slice(size / 4)];
  while (boxes.length < size - flat.length) {
    const widest = boxes
      .map((box, index) => ({ index, ...spread(box) }))
      .reduce((a, b) => (b.weight > a.weight ? b : a));
    const box = boxes[widest.index];
    if (!box || box.length < 2) break;
    box.sort((a, b) => (a.color[widest.channel] ?? 0) - (b.color[widest.channel] ?? 0));
    const half = box.reduce((sum, { count }) => sum + count, 0) / 2;
    let [cut, seen] = [0, 0];
    while (cut < box.length - 1 && seen < half) seen += box[cut++]?.count ?? 0;
    boxes.splice(widest.index, 1, box.slice(0, Math.max(1, cut)), box.slice(Math.max(1, cut)));
  }
  return [...flat.map(({ color }) => color), ...boxes.map(mean)];
}

function spread(box: Tint[]): { weight: number; channel: number } {
  const ranges = [0, 1, 2, 3].map((channel) => {
    let [low, high] = [255, 0];
    for (const { color } of box) {
      low = Math.min(low, color[channel] ?? 0);
      high = Math.max(high, color[channel] ?? 0);
    }
    return high - low;
  });
  const channel = ranges.indexOf(Math.max(...ranges));
  const total = box.reduce((sum, { count }) => sum + count, 0);
  return { channel, weight: box.length < 2 ? -1 : (ranges[channel] ?? 0) * Math.sqrt(total) };
}

function mean(box: Tint[]): Color {
  const total = box.reduce((sum, { count }) => sum + count, 0);
  const average = (channel: 0 | 1 | 2 | 3) =>
    Math.round(box.reduce((sum, { color, count }) => sum + color[channel] * count, 0) / total);
  return [average(0), average(1), average(2), average(3)];
}

function closest(palette: Color[], [r, g, b, a]: Color): number {
  let [best, distance] = [0, Infinity];
  palette.forEach((color, index) => {
    const candidateDistance =
      (color[0] - r) ** 2 + (color[1] - g) ** 2 + (color[2] - b) ** 2 + 2 * (color[3] - a) ** 2;
    if (candidateDistance < distance) [best, distance] = [index, candidateDistance];
  });
  return best;
}

function chunk(kind: string, body: Buffer): Buffer {
  const head = Buffer.alloc(8);
  head.writeUInt32BE(body.length, 0);
  head.write(kind, 4, 'latin1');
  const tail = Buffer.alloc(4);
  tail.writeUInt32BE(checksum(Buffer.concat([head.subarray(4), body])), 0);
  return Buffer.concat([head, body, tail]);
}

function checksum(bytes: Buffer): number {
  let sum = 0xffffffff;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit += 1) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  }
  return (sum ^ 0xffffffff) >>> 0;
}
