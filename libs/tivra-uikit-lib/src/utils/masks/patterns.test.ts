import { Patterns } from './patterns';

type Name = keyof typeof Patterns;

describe('Patterns', () => {
  test.each<[name: Name, accepted: string[], refused: string[]]>([
    [
      'emailValidation',
      ['a@b.fr', "o'neil.x+y@my-shop.co.uk", '"a\\ b"@example.com'],
      [
        'a@b',
        'a..b@c.fr',
        '.a@b.fr',
        'a@-b.fr',
        'a@b-.fr',
        'a b@c.fr',
        '"a b"@c.fr',
        'a@[1.2.3.4]',
      ],
    ],
    [
      'sharedDistributionAmountValidation',
      ['12', '€12,50', '12.50 €', '10 - 20,5€, 30'],
      ['', '€', '12 €€€', 'douze', '12--3'],
    ],
    ['zipCodeValidation', ['75011', '1.5', '2e3', '0.05'], ['1.555', '75 011', '-1', 'SW1A']],
    [
      'phoneNumberValidation',
      ['0612345678', '061'],
      ['06', '+33612345678', '06 12 34 56 78', '06123456789'],
    ],
    [
      'nameValidation',
      ['Élodie Martin'],
      ['Anne-Marie', "O'Neil", 'Anne  Marie', ' Anne', 'Anne '],
    ],
    ['decimal', ['12.00', '12,00'], ['12.50', '12.001']],
    [
      'ibanValidation',
      [
        'FR1420041010050500013M02606',
        'GB29NWBK60161331926819',
        'DE89370400440532013000',
        'IT60X0542811101000000123456',
        'BE68539007547034',
        'NL91ABNA0417164300',
        'MR1300020001010000123456753',
        'TN5910006035183598478831',
        'MT84MALT011000012345MTLCAST001S',
        'MU17BOMM0101101030300200000MUR',
        'KW81CBKU0000000000001234560101',
        'LB62099900000001001901229114',
      ],
      [
        'FR14 2004 1010 0505 0001 3M02 606',
        'fr1420041010050500013m02606',
        'FR1420041010050500013M0260',
        'MR1200020001010000123456753',
        'US64SVBKUS6S3300958879',
        'xFR1420041010050500013M02606',
      ],
    ],
    [
      'ibanSepaValidation',
      ['DE89370400440532013000', 'NL91ABNA0417164300'],
      ['FR1420041010050500013M02606'],
    ],
    ['bicValidation', ['BNPAFRPP', 'my bic: bnpafrppxxx'], ['BNPAFR', 'BNPAFR1P']],
    ['date', ['31/02/2024'], ['32/01/2024', '1/2/2024', '01/13/2024']],
    ['smallDate', ['12/25'], ['13/25', '1/25']],
    ['decimalRegex', ['5', '1234', '12,5', '.55'], ['12.', '12.555', '']],
  ])('%s', (name, accepted, refused) => {
    const passes = (text: string) => Patterns[name].test(text);
    expect(accepted.filter((text) => !passes(text))).toEqual([]);
    expect(refused.filter(passes)).toEqual([]);
  });

  it('gives the same result on repeated calls', () => {
    for (const pattern of Object.values(Patterns)) {
      const results = ['BNPAFRPP', 'BNPAFRPP', 'BNPAFRPP'].map((text) => pattern.test(text));
      expect(new Set(results).size).toBe(1);
    }
  });

  it('finds every BIC in a text', () => {
    expect('BNPAFRPP, DEUTDEFF'.match(Patterns.bicValidation)).toEqual(['BNPAFRPP', 'DEUTDEFF']);
  });

  const long = 50_000;
  test.each([
    ['digits', '1'.repeat(long) + 'x'],
    ['amounts', '1 ,'.repeat(long) + 'x'],
    ['blanks', ' '.repeat(long) + 'x'],
    ['an email with many labels', `a@${'a-a.'.repeat(long)}!`],
    ['a long local part', 'a.a'.repeat(long)],
    ['a quoted local part', `"${'\\a'.repeat(long)}`],
    ['words', 'é a'.repeat(long) + '1'],
  ])('evaluates %s within 500 ms', (_, text) => {
    for (const [name, pattern] of Object.entries(Patterns)) {
      const start = performance.now();
      pattern.test(text);
      expect([name, performance.now() - start < 500]).toEqual([name, true]);
    }
  });
});
