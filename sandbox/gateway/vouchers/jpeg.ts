/** A grey picture; `pixels` holds one byte for each, row by row. */
export type Picture = { width: number; height: number; pixels: Uint8Array };

/** A baseline JPEG of the highest quality, small enough for barcodes and no more than they need. */
export function encodeJpeg(picture: Picture): Buffer {
  const bits = new BitWriter();
  const columns = Math.ceil(picture.width / 8);
  const rows = Math.ceil(picture.height / 8);
  let previous = 0;
  for (let index = 0; index < columns * rows; index += 1) {
    const block = transform(picture, (index % columns) * 8, Math.floor(index / columns) * 8);
    const [first = 0] = block;
    writeValue(bits, dcCodes, 0, first - previous);
    previous = first;
    writeRest(bits, block);
  }
  return Buffer.concat([
    Buffer.from([0xff, 0xd8]),
    segment(0xdb, [0, ...new Array<number>(64).fill(1)]),
    segment(0xc0, [8, ...word(picture.height), ...word(picture.width), 1, 1, 0x11, 0]),
    segment(0xc4, [0x00, ...dcTable.lengths, ...dcTable.values]),
    segment(0xc4, [0x10, ...acTable.lengths, ...acTable.values]),
    segment(0xda, [1, 1, 0, 0, 63, 0]),
    bits.end(),
    Buffer.from([0xff, 0xd9]),
  ]);
}

const word = (value: number) => [value >> 8, value & 255];

const segment = (marker: number, content: number[]) =>
  Buffer.from([0xff, marker, ...word(content.length + 2), ...content]);

/**
 * Any complete prefix code will do, since the picture brings its own tables. These give every symbol
 * the same length: all symbols of a table in ascending order, none of them only ones.
 */
const evenTable = (values: number[], length: number) => ({
  lengths: Array.from({ length: 16 }, (_, index) => (index + 1 === length ? values.length : 0)),
  values,
});

const dcTable = evenTable(range(0, 12), 4);
const acTable = evenTable(
  range(0, 16).flatMap((zeros) => range(0, 11).map((size) => (zeros << 4) | size)),
  8,
);

type Codes = Map<number, { code: number; length: number }>;

const codesOf = ({ values }: { values: number[] }, length: number): Codes =>
  new Map(values.map((value, code) => [value, { code, length }]));

const dcCodes = codesOf(dcTable, 4);
const acCodes = codesOf(acTable, 8);

function range(from: number, to: number): number[] {
  return Array.from({ length: to - from }, (_, index) => from + index);
}

/** The order in which the values of a block are written: along its diagonals. */
const zigzag = range(0, 64)
  .map((index) => ({ index, x: index % 8, y: index >> 3 }))
  .sort((a, b) => {
    const byDiagonal = a.x + a.y - (b.x + b.y);
    if (byDiagonal !== 0) return byDiagonal;
    return (a.x + a.y) % 2 === 0 ? b.y - a.y : a.y - b.y;
  })
  .map(({ index }) => index);

const cosines = range(0, 8).map((frequency) =>
  range(0, 8).map(
    (place) =>
      (frequency === 0 ? Math.SQRT1_2 : 1) *
      0.5 *
      Math.cos(((2 * place + 1) * frequency * Math.PI) / 16),
  ),
);

function transform({ width, height, pixels }: Picture, left: number, top: number): number[] {
  const at = (x: number, y: number) =>
    (pixels[Math.min(top + y, height - 1) * width + Math.min(left + x, width - 1)] ?? 0) - 128;
  const inRows = range(0, 64).map((index) =>
    range(0, 8).reduce((sum, x) => sum + at(x, index >> 3) * (cosines[index % 8]?.[x] ?? 0), 0),
  );
  const values = range(0, 64).map((index) =>
    range(0, 8).reduce(
      (sum, y) => sum + (inRows[y * 8 + (index % 8)] ?? 0) * (cosines[index >> 3]?.[y] ?? 0),
      0,
    ),
  );
  return zigzag.map((index) => Math.round(values[index] ?? 0));
}

function writeRest(bits: BitWriter, block: number[]): void {
  let zeros = 0;
  for (const value of block.slice(1)) {
    if (value === 0) {
      zeros += 1;
      continue;
    }
    for (; zeros > 15; zeros -= 16) bits.write(acCodes.get(0xf0));
    writeValue(bits, acCodes, zeros, value);
    zeros = 0;
  }
  if (zeros > 0) bits.write(acCodes.get(0));
}

function writeValue(bits: BitWriter, codes: Codes, zeros: number, value: number): void {
  const length = value === 0 ? 0 : 32 - Math.clz32(Math.abs(value));
  bits.write(codes.get((zeros << 4) | length));
  bits.write({ code: value < 0 ? value + 2 ** length - 1 : value, length });
}

class BitWriter {
  private readonly bytes: number[] = [];
  private byte = 0;
  private free = 8;

  write(entry: { code: number; length: number } | undefined): void {
    if (!entry) throw new RangeError('The picture holds a value that no JPEG can.');
    for (let place = entry.length - 1; place >= 0; place -= 1) {
      this.free -= 1;
      this.byte |= ((entry.code >> place) & 1) << this.free;
      if (this.free === 0) this.flush();
    }
  }

  end(): Buffer {
    if (this.free < 8) {
      this.byte |= 2 ** this.free - 1;
      this.flush();
    }
    return Buffer.from(this.bytes);
  }

  private flush(): void {
    this.bytes.push(this.byte);
    if (this.byte === 0xff) this.bytes.push(0);
    this.byte = 0;
    this.free = 8;
  }
}
