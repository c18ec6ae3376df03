/** Rows of squares; true for a black one. */
type Squares = readonly (readonly boolean[])[];

/** A JPEG is made of blocks this wide and high, in pixels. */
const BLOCK = 8;

/**
 * A baseline JPEG with one block per square. Each block is a uniform grey, so its DC coefficient is
 * all that has to be encoded.
 */
export function encodeJpeg(squares: Squares): Buffer {
  const size = [...word(squares.length * BLOCK), ...word((squares[0]?.length ?? 0) * BLOCK)];
  return Buffer.concat([
    Buffer.from([0xff, 0xd8]),
    segment(0xdb, [0, ...new Array<number>(64).fill(1)]),
    segment(0xc0, [8, ...size, 1, 1, 0x11, 0]),
    // Huffman tables: how many codes have 1 to 16 bits, then their values. DC: the length of the
    // number that follows, as a 4-bit code. AC: only "end of block", as a 1-bit code.
    segment(0xc4, [0x00, ...codesOf(4, LENGTHS.length), ...LENGTHS]),
    segment(0xc4, [0x10, ...codesOf(1, 1), 0]),
    segment(0xda, [1, 1, 0, 0, 63, 0]),
    pack(squares.flat().map(writeBlock).join('')),
    Buffer.from([0xff, 0xd9]),
  ]);
}

const LENGTHS = Array.from({ length: 12 }, (_, length) => length);

const END_OF_BLOCK = '0';

const word = (value: number) => [value >> 8, value & 255];

const segment = (marker: number, content: number[]) =>
  Buffer.from([0xff, marker, ...word(content.length + 2), ...content]);

const codesOf = (bits: number, count: number) =>
  Array.from({ length: 16 }, (_, index) => (index + 1 === bits ? count : 0));

const greyOf = (isBlack: boolean) => BLOCK * ((isBlack ? 0 : 255) - 128);

/** DC coefficients are stored as the difference from the previous block. */
function writeBlock(isBlack: boolean, index: number, blocks: readonly boolean[]): string {
  const previous = blocks[index - 1];
  const difference = greyOf(isBlack) - (previous === undefined ? 0 : greyOf(previous));
  return writeNumber(difference) + END_OF_BLOCK;
}

/** A negative number is written as its absolute value with every bit inverted. */
function writeNumber(value: number): string {
  const length = value === 0 ? 0 : Math.abs(value).toString(2).length;
  const bits = value < 0 ? value + 2 ** length - 1 : value;
  return toBits(length, 4) + (length > 0 ? toBits(bits, length) : '');
}

const toBits = (value: number, length: number) => value.toString(2).padStart(length, '0');

/** Packs bits into bytes. 0xff would start a marker, so a zero byte is stuffed after it. */
function pack(bits: string): Buffer {
  const bytes = bits.match(/.{1,8}/g) ?? [];
  return Buffer.from(
    bytes
      .map((byte) => Number.parseInt(byte.padEnd(8, '1'), 2))
      .flatMap((byte) => (byte === 0xff ? [byte, 0] : [byte])),
  );
}
