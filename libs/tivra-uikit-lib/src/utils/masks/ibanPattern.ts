/**
 * What follows the country code: counts of digits (n), capitals (a), capitals or digits (c). Some
 * countries have fixed check digits (=).
 */
const structures = {
  AL: '10n16c',
  AD: '10n12c',
  AT: '18n',
  BH: '2n4a14c',
  BE: '14n',
  BA: '18n',
  BG: '2n4a6n8c',
  HR: '19n',
  CY: '10n16c',
  CZ: '22n',
  DK: '16n',
  FO: '16n',
  GL: '16n',
  DO: '2n4c20n',
  EE: '18n',
  FI: '16n',
  FR: '12n11c2n',
  GE: '2n2a16n',
  DE: '20n',
  GI: '2n4a15c',
  GR: '9n16c',
  HU: '26n',
  IS: '24n',
  IE: '2n4a14n',
  IL: '21n',
  IT: '2n1a10n12c',
  KZ: '5n13c',
  KW: '2n4a22c',
  LV: '2n4a13c',
  LB: '6n20c',
  LI: '7n12c',
  LT: '18n',
  LU: '5n13c',
  MK: '5n10c2n',
  MT: '2n4a5n18c',
  MR: '=13 23n',
  MU: '2n4a19n3a',
  MC: '12n11c2n',
  ME: '20n',
  NL: '2n4a10n',
  NO: '13n',
  PL: '26n',
  PT: '23n',
  RO: '2n4a16c',
  SM: '2n1a10n12c',
  SA: '4n18c',
  RS: '20n',
  SK: '22n',
  SI: '17n',
  ES: '22n',
  SE: '22n',
  CH: '7n12c',
  TN: '=59 20n',
  TR: '7n17c',
  AE: '21n',
  GB: '2n4a14n',
};

const characters: Record<string, string> = { n: '[0-9]', a: '[A-Z]', c: '[A-Z0-9]' };

export const ibanPattern = new RegExp(
  Object.entries(structures)
    .map(([country, structure]) => `^${country}${expressionOf(structure)}$`)
    .join('|'),
);

function expressionOf(structure: string) {
  return structure
    .replace(/(\d+)([nac])/g, (_, count: string, kind: string) => `${characters[kind]}{${count}}`)
    .replace(/=(\d+) /, '$1');
}
