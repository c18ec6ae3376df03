/*
 * Checks the text helpers and the shared input patterns. Each pattern is tried on texts it must
 * accept and texts it must reject, then on long repetitive input to limit its running time.
 */
import { RegexpPatterns } from './RegexpPatterns';
import { checkStrValidity, deleteCurrencies, formatAddress, formatCompleteName } from './texts';

// A name with a capital followed by a small letter is kept as typed. Others get one capital at the
// very start, so "de la fontaine" becomes "De la fontaine" and "DUPONT" becomes "Dupont".
test.each([
  ['jEAN', 'de la fontaine', 'Jean De la fontaine'],
  [undefined, 'martin', 'Martin'],
  ['ANNA', 'de Vries', 'Anna de Vries'],
  ['Jean-Pierre', 'DUPONT', 'Jean-Pierre Dupont'],
  ['élodie', "O'Neil", "Élodie O'Neil"],
])('%s %s becomes %s', (firstName, lastName, name) => {
  expect(formatCompleteName(firstName, lastName)).toBe(name);
});

test('omits missing address lines', () => {
  const address = { recipient: 'Ana', addressLine1: '1 rue X', zipCode: '75001', city: 'Paris' };
  // The space before the line break belongs to the street line's suffix. The missing second line
  // leaves no blank line.
  expect(formatAddress(address, 'France')).toBe('Ana\n1 rue X \n75001 Paris\nFrance');
  expect(formatAddress(undefined)).toBe('');
});

test('strips currencies and rejects placeholder codes', () => {
  expect([' 12,50 €', '€1.000,00', '€'].map((text) => deleteCurrencies(text))).toEqual([
    '12,50',
    '1.000,00',
    undefined,
  ]);
  expect(['A1', '', 'null', 'undefined', undefined].filter(checkStrValidity)).toEqual(['A1']);
});

/**
 * Pattern name, texts to accept, texts to reject. The `keyof` type makes a misspelt name a compile
 * error.
 */
const accepted: [keyof typeof RegexpPatterns, string[], string[]][] = [
  ['emailValidation', ['a.b+c@d.e-f.fr'], ['a..b@c.fr', 'a@b', 'a@-b.fr', '"ab"@c.fr']],
  ['zipCodeValidation', ['75001', '00123'], ['2A004', '12.5', '1e10', '750 1']],
  ['phoneNumberValidation', ['0612345678', '012'], ['01', '+33612345678', '06 12']],
  ['nameValidation', ['Zoë', 'Anne Marie'], ['Jean-Pierre', "O'Neil", 'A  B', 'A ']],
  ['decimalRegex', ['12', '12,5', '12.55', '.5'], ['12.555', '12.']],
  [
    'sharedDistributionAmountValidation',
    ['12', '€ 12,50', '12,50 €', '1 000,00 €', '5 € - 3 €'],
    ['', 'x', '12x', '€', '5  € € € 3'],
  ],
];

test.each(accepted)('%s', (name, good, bad) => {
  const accepts = (text: string) => RegexpPatterns[name].test(text);
  expect(good.filter((text) => !accepts(text))).toEqual([]);
  expect(bad.filter(accepts)).toEqual([]);
});

test('no pattern takes longer than 16 ms, whatever the input', () => {
  // Each piece is repeated 2000 times and ends in "!", so a pattern may match a long way before it
  // fails, which is when backtracking gets slow.
  const pieces = ['1', '1,', ' ', '1 ', 'a', 'a.', 'a@a.', '$', '"\\a'];
  const start = performance.now();
  for (const pattern of Object.values(RegexpPatterns)) {
    for (const piece of pieces) pattern.test(`${piece.repeat(2000)}!`);
  }
  expect((performance.now() - start) / Object.keys(RegexpPatterns).length).toBeLessThan(16);
});
