/** Rows of squares; true for a black one. */
export type Squares = readonly (readonly boolean[])[];

/** A JPEG is made of blocks this wide and high, in pixels. */
const BLOCK = 8;

/**
 * A baseline JPEG in which every square fills one block. Such a block is of one grey, and that is all
 * that has to be written of it.
 */
export function encodeJpeg(squares: Squares): Buffer {
  const size = [...word(squares.length * BLOCK), ...word((squares[0]?.length ?? 0) * BLOCK)];
  return Buffer.concat([
    Buffer.from([0xff, 0xd8]),
    segment(0xdb, [0, ...new Array<number>(64).fill(1)]),
    segment(0xc0, [8, ...size, 1, 1, 0x11, 0]),
    // How many codes there are of 1 to 16 bits, then what they stand for: the length of the number
    // that follows, in four bits; the end of a block, in one.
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

/** Each block tells by how much its grey differs from that of the one before. */
function writeBlock(isBlack: boolean, index: number, blocks: readonly boolean[]): string {
  const before = blocks[index - 1];
  const difference = greyOf(isBlack) - (before === undefined ? 0 : greyOf(before));
  return writeNumber(difference) + END_OF_BLOCK;
}

/** Numbers below zero are written as their opposite with every bit turned. */
function writeNumber(value: number): string {
  const length = value === 0 ? 0 : Math.abs(value).toString(2).length;
  const bits = value < 0 ? value + 2 ** length - 1 : value;
  return toBits(length, 4) + (length > 0 ? toBits(bits, length) : '');
}

const toBits = (value: number, length: number) => value.toString(2).padStart(length, '0');

/** Eight bits to a byte. A byte of ones only would begin a segment, unless a zero follows. */
function pack(bits: string): Buffer {
  const bytes = bits.match(/.{1,8}/g) ?? [];
  return Buffer.from(
    bytes
      .map((byte) => Number.parseInt(byte.padEnd(8, '1'), 2))
      .flatMap((byte) => (byte === 0xff ? [byte, 0] : [byte])),
  );
}
