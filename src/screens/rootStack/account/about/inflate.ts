type Codes = { counts: readonly number[]; symbols: readonly number[] };

const LONGEST_CODE = 15;
const END_OF_BLOCK = 256;

const lengthBases = [
  3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 15, 17, 19, 23, 27, 31, 35, 43, 51, 59, 67, 83, 99, 115, 131,
  163, 195, 227, 258,
];
const lengthBits = [
  0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 0,
];
const distanceBases = [
  1, 2, 3, 4, 5, 7, 9, 13, 17, 25, 33, 49, 65, 97, 129, 193, 257, 385, 513, 769, 1025, 1537, 2049,
  3073, 4097, 6145, 8193, 12289, 16385, 24577,
];
const distanceBits = [
  0, 0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13,
];
/** In which order a block tells the lengths of the codes that its own codes are written in. */
const lengthOrder = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];

/** Codes follow from their lengths alone: shorter ones first, then by symbol. */
function createCodes(lengths: readonly number[]): Codes {
  const symbolsOf = (length: number) =>
    lengths.flatMap((own, symbol) => (own === length ? [symbol] : []));
  const groups = Array.from({ length: LONGEST_CODE }, (_, index) => symbolsOf(index + 1));
  return { counts: groups.map((group) => group.length), symbols: groups.flat() };
}

const fixedLengths = Array.from({ length: 288 }, (_, symbol) => {
  if (symbol < 144) return 8;
  if (symbol < 256) return 9;
  return symbol < 280 ? 7 : 8;
});

/** A table's entry; there is none only where the data is broken. */
function at(table: ArrayLike<number>, index: number): number {
  const value = table[index];
  if (value === undefined) throw new RangeError('The compressed data is broken.');
  return value;
}

class BitReader {
  private position = 0;

  constructor(private readonly data: Uint8Array) {}

  bits(count: number): number {
    let value = 0;
    for (let index = 0; index < count; index += 1) {
      const byte = at(this.data, this.position >> 3);
      value |= ((byte >> (this.position & 7)) & 1) << index;
      this.position += 1;
    }
    return value;
  }

  symbol({ counts, symbols }: Codes): number {
    let code = 0;
    let first = 0;
    let index = 0;
    for (const count of counts) {
      code |= this.bits(1);
      if (code < first + count) return at(symbols, index + code - first);
      index += count;
      first = (first + count) << 1;
      code <<= 1;
    }
    throw new RangeError('The compressed data is broken.');
  }

  toNextByte() {
    this.position = (this.position + 7) & ~7;
  }
}

function readCodes(reader: BitReader): [literals: Codes, distances: Codes] {
  const literalCount = reader.bits(5) + 257;
  const distanceCount = reader.bits(5) + 1;
  const ownLengths = Array.from(lengthOrder, () => 0);
  for (const symbol of lengthOrder.slice(0, reader.bits(4) + 4)) {
    ownLengths[symbol] = reader.bits(3);
  }

  const ownCodes = createCodes(ownLengths);
  const lengths: number[] = [];
  const repeat = (length: number, times: number) => {
    for (let time = 0; time < times; time += 1) lengths.push(length);
  };
  while (lengths.length < literalCount + distanceCount) {
    const symbol = reader.symbol(ownCodes);
    if (symbol < 16) lengths.push(symbol);
    else if (symbol === 16) repeat(at(lengths, lengths.length - 1), 3 + reader.bits(2));
    else if (symbol === 17) repeat(0, 3 + reader.bits(3));
    else repeat(0, 11 + reader.bits(7));
  }
  return [createCodes(lengths.slice(0, literalCount)), createCodes(lengths.slice(literalCount))];
}

/** Reads what `deflate` has written: phones have no function for it. */
export function inflate(data: Uint8Array): Uint8Array {
  const reader = new BitReader(data);
  const output: number[] = [];
  let isLast = false;

  while (!isLast) {
    isLast = reader.bits(1) === 1;
    const kind = reader.bits(2);
    if (kind === 0) {
      reader.toNextByte();
      const length = reader.bits(16);
      reader.bits(16);
      for (let index = 0; index < length; index += 1) output.push(reader.bits(8));
      continue;
    }
    const [literals, distances] =
      kind === 1
        ? [createCodes(fixedLengths), createCodes(distanceBases.map(() => 5))]
        : readCodes(reader);

    for (;;) {
      const symbol = reader.symbol(literals);
      if (symbol === END_OF_BLOCK) break;
      if (symbol < END_OF_BLOCK) {
        output.push(symbol);
        continue;
      }
      const row = symbol - END_OF_BLOCK - 1;
      const length = at(lengthBases, row) + reader.bits(at(lengthBits, row));
      const step = reader.symbol(distances);
      const distance = at(distanceBases, step) + reader.bits(at(distanceBits, step));
      for (let index = 0; index < length; index += 1) {
        output.push(at(output, output.length - distance));
      }
    }
  }
  return Uint8Array.from(output);
}
