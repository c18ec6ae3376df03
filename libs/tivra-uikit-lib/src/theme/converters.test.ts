import { formatFontFamily, getFontWeight } from '../utils/fonts';
import { convertComponentsBoxShadowColors, convertComponentsColors } from './colors';
import { convertPercentToNumber, convertRemToPx, getFromToken } from './converters';
import { palette } from './palette';
import { convertPercentToPx, getTextStyleFromTokens } from './text';
import { leaves } from './tokens/leaf';

describe('references', () => {
  it.each([
    ['{core.rem.125}', '0.125rem'],
    ['{core.px.100000}', '800px'],
    ['{core.font-family.tertiary}', 'Bricolage Grotesque SemiCondensed'],
  ])('reads %s', (reference, value) => expect(getFromToken(reference)).toBe(value));

  it.each(['{core.rem}', '{core..125}', ''])(
    'returns an error for the incomplete "%s"',
    (reference) => expect(getFromToken(reference)).toEqual(new Error('Token not found')),
  );

  it.each(['{core.rem.126}', '{core.remm.125}', '{semi.rem.125}'])('fails on %s', (reference) =>
    expect(() => getFromToken(reference)).toThrow(TypeError),
  );
});

describe('amounts', () => {
  it.each([
    [convertRemToPx, '0.125rem', 2],
    [convertRemToPx, 'rem', 0],
    [convertPercentToPx, '-4%', -0.64],
    [convertPercentToPx, '0%', 0],
  ])('%p of %s is %d', (convert, text, amount) => expect(convert(text, 16)).toBe(amount));

  it('parses fractions, and reports invalid input', () => {
    expect(convertPercentToNumber('92%')).toBe(0.92);
    expect(convertPercentToNumber('abc%')).toBeNaN();
    expect(() => convertRemToPx('abc', 16)).toThrow(
      'could not convert rem to px: Error: is not a rem value : abc',
    );
  });
});

describe('colours', () => {
  it('includes only components that have their own colours', () => {
    const link = { default: leaves('color', { base: '{core.color.white}' }) };
    expect(convertComponentsColors({ link })).toEqual({});
    expect(convertComponentsColors({ input: { 'optional-text': link.default } })).toEqual({
      'inputOptional-textBase': '#FFFFFF',
    });
  });

  it('makes the ring of a control translucent, but not that of a field', () => {
    const ring = (color: string) =>
      ({ x: '0', y: '0', blur: '0', spread: '3', color, type: 'dropShadow' }) as const;
    expect(
      convertComponentsBoxShadowColors({
        control: { error: leaves('', { pressed: ring('rgba( {core.color.red.500}, 0.20)') }) },
        input: leaves('', { active: ring('{core.color.purple.200}') }),
        card: leaves('', { active: ring('{core.color.purple.200}') }),
      }),
    ).toEqual({
      boxShadowControlErrorPressed: `${palette.red500}20`,
      boxShadowInputActive: palette.purple200,
    });
  });
});

describe('fonts', () => {
  it.each([
    ['Bricolage Grotesque', 'BricolageGrotesque'],
    ['Bricolage Grotesque SemiCondensed', 'BricolageGrotesque_SemiCondensed'],
    ['Inter', 'Inter'],
  ])('%s has the file name prefix %s', (name, prefix) =>
    expect(formatFontFamily(name)).toBe(prefix),
  );

  it.each([
    ['600', 'Inter-SemiBold'],
    ['semi-bold', 'Inter-SemiBold'],
    ['extra-bold', 'Inter-ExtraBold'],
    ['Italic', 'Inter-Regular'],
    [undefined, 'Inter-Regular'],
  ])('weight %s is %s', (weight, fontFamily) =>
    expect(getFontWeight('Inter', weight)).toEqual({ fontFamily }),
  );

  it('does not merge a weight that precedes its family', () => {
    expect(
      getTextStyleFromTokens({
        fontWeight: '{core.font-weight.bold}',
        fontFamily: '{core.font-family.secondary}',
      }),
    ).toEqual({ fontWeight: '700', fontFamily: 'Inter', color: 'neutralForegroundBase' });
  });
});
