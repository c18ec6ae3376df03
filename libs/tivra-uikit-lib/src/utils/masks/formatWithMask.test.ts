import { DATE_DDMMYYYY, DATE_MMYY } from './dateMasks';
import { formatWithMask } from './formatWithMask';
import { cardNumberFormatter, onlyInteger, onlyNumber } from './formatterMasks';
import type { MaskFunction } from './mask';

describe('formatWithMask', () => {
  test.each<[name: string, mask: MaskFunction, text: string, shown: string]>([
    ['month and year', DATE_MMYY, '1225', '12 / 25'],
    ['a stored value', DATE_MMYY, '12/25', '12 / 25'],
    ['its own output', DATE_MMYY, '12 / 25', '12 / 25'],
    ['one digit too many', DATE_MMYY, '12257', '12 / 25'],
    ['a 13th month', DATE_MMYY, '13', '1'],
    ['month 00', DATE_MMYY, '00', '0'],
    ['a full date', DATE_DDMMYYYY, '31122024', '31 / 12 / 2024'],
    ['a nonexistent date', DATE_DDMMYYYY, '31/02/2023', '31 / 02 / 2023'],
    ['a 32nd day', DATE_DDMMYYYY, '32', '3'],
    ['day 00', DATE_DDMMYYYY, '00', '0'],
    ['letters among the digits', DATE_DDMMYYYY, 'a05b03', '05 / 03'],
    ['a card number', cardNumberFormatter, '4242424242424242', '4242 4242 4242 4242'],
    ['a longer card number', cardNumberFormatter, '42424242424242429999', '4242 4242 4242 4242'],
    ['symbols in a card number', cardNumberFormatter, '4242_42-4.2', '4242 _424 2'],
    ['a month with a long year', DATE_MMYY, '05/2027', '05 / 27'],
    ['a day being edited', DATE_DDMMYYYY, '3/12/2024', '3 / 12 / 2024'],
    ['one digit too many in the day', DATE_DDMMYYYY, '301 / 12 / 2024', '30 / 12 / 2024'],
    ['a decimal comma', onlyNumber, '12,50 €', '12.50'],
    ['thousands and decimals', onlyNumber, '1.234,50', '1234.50'],
    ['an English amount', onlyNumber, '£1,234.50', '1234.50'],
    ['an extra comma', onlyNumber, '12.5,', '12.5.'],
    ['several dots', onlyNumber, '1.2.3', '1.2.3'],
    ['letters in a whole number', onlyInteger, '1a23', '123'],
    ['decimals in a whole number', onlyInteger, '12,50 €', '12'],
    ['a thousands separator', onlyInteger, '1.234', '1234'],
    ['letters only', onlyInteger, 'abc', ''],
    ['no text', DATE_MMYY, '', ''],
  ])('%s', (_, mask, text, shown) => {
    expect(formatWithMask({ text, mask })).toBe(shown);
  });

  it('gives the same result twice for a mask of global expressions', () => {
    const mask = [/\d/g, /\d/g];
    expect(formatWithMask({ text: '12', mask })).toBe('12');
    expect(formatWithMask({ text: '12', mask })).toBe('12');
  });
});

describe('a field that stores its value unspaced', () => {
  /** What a masked field shows after each key press, '<' being a backspace at the end. */
  function shownWhile(keys: string, mask: MaskFunction) {
    let value = '';
    return [...keys].map((key) => {
      const shown = formatWithMask({ text: value, mask });
      const text = key === '<' ? shown.slice(0, -1) : shown + key;
      const maskAutoComplete = text.length > shown.length;
      value = formatWithMask({ text, mask, maskAutoComplete }).replace(/\s/g, '');
      return formatWithMask({ text: value, mask });
    });
  }

  test.each<[name: string, mask: MaskFunction, keys: string, shown: string[]]>([
    [
      'the second digit adds the separator, one backspace removes it',
      DATE_MMYY,
      '122<<<<',
      ['1', '12 / ', '12 / 2', '12 / ', '12', '1', ''],
    ],
    [
      'the separator can be typed again after deletion',
      DATE_MMYY,
      '12</2',
      ['1', '12 / ', '12', '12 / ', '12 / 2'],
    ],
    [
      'each backspace shortens a card number',
      cardNumberFormatter,
      '42424<<',
      ['4', '42', '424', '4242', '4242 4', '4242', '424'],
    ],
  ])('%s', (_, mask, keys, shown) => {
    expect(shownWhile(keys, mask)).toEqual(shown);
  });
});
