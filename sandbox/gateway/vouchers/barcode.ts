/** The modules of an EAN-13 barcode from left to right: true for a bar, false for a space. */
export function barcodeModules(digits: string): boolean[] {
  const [first = '0', ...rest] = digits;
  const parities = patterns.parity[Number(first)] ?? '';
  const left = rest.slice(0, 6).map((digit, index) => code(digit, parities[index] === 'G'));
  const right = rest.slice(6).map((digit) => invert(code(digit, false)));
  const bits = ['101', ...left, '01010', ...right, '101'].join('');
  return [...bits].map((bit) => bit === '1');
}

const patterns = {
  odd: '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' '),
  /** The first digit has no bars of its own: the parity pattern of the next six encodes it. */
  parity: 'LLLLLL LLGLGG LLGGLG LLGGGL LGLLGG LGGLLG LGGGLL LGLGLG LGLGGL LGGLGL'.split(' '),
};

const invert = (bits: string) => [...bits].map((bit) => (bit === '1' ? '0' : '1')).join('');

function code(digit: string, isEven: boolean): string {
  const odd = patterns.odd[Number(digit)] ?? '';
  return isEven ? [...invert(odd)].reverse().join('') : odd;
}
