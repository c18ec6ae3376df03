import { mergedTheme } from './mergedTheme';
import { oldTivraTheme } from './older/oldTivraTheme';
import { palette } from './palette';
import { Theme } from './Theme';

it('has been written out since its tables changed: npm run theme', () => {
  expect(Theme).toEqual(mergedTheme);
});

it('holds the names of both halves, the newer winning', () => {
  expect(Theme.colors).toMatchObject({
    grey800: palette.grey800,
    brand: '#E84545',
    neutralForegroundPowerful: palette.grey600,
    neutralBackgroundMinor: palette.grey10,
    decorativeMintBackgroundReverseMid: palette.mint800,
    'inputForegroundOptional-textFilled-disabled': palette.grey400,
    'inputForegroundHelper-textError': palette.red700,
    buttonDangerPrimaryBackgroundPressed: palette.red600,
  });
  expect(Theme.spacing).toMatchObject({ '0': 0, '200': 16, '800': 64, spacing200: 16 });
  expect(Theme.borderRadii).toMatchObject({ radii1000: 50, circle: 800, buttonMedium: 12 });
  expect(Theme.breakpoints).toEqual({ phone: 0, tablet: 504 });
});

it('keeps the older aliases where the palette replaces the colours they came from', () => {
  expect(Theme.colors.defaultBorderCard).toBe(oldTivraTheme.colors.grey300);
  expect(Theme.colors.grey300).toBe(palette.grey300);
});

it('has a colour behind every name', () => {
  const broken = Object.entries(Theme.colors).filter(([, color]) => !/^#\w{6}(\w\w)?$/.test(color));
  expect(broken).toEqual([]);
});

it('names 122 semantic and 109 component colours, and 4 rings', () => {
  const generated = Object.keys(Theme.colors).filter(
    (name) => !(name in palette) && !(name in oldTivraTheme.colors),
  );
  expect(generated).toHaveLength(122 + 109 + 4);
});

it('writes text without a variant as running text', () => {
  const { defaults, bodyNormalMd, labelLg, quoteSm, displayLg } = Theme.textVariants;
  expect(defaults).toEqual(bodyNormalMd);
  expect(bodyNormalMd).toEqual({
    fontFamily: 'Inter-Regular',
    lineHeight: 22,
    fontSize: 16,
    letterSpacing: 0,
    textDecorationLine: 'none',
    textTransform: 'none',
    color: 'neutralForegroundBase',
  });
  expect(labelLg).toMatchObject({
    fontFamily: 'BricolageGrotesque_SemiCondensed-Medium',
    textTransform: 'none',
  });
  expect(quoteSm).toMatchObject({ fontFamily: 'Inter-Regular', fontSize: 14, lineHeight: 16 });
  expect(displayLg).toMatchObject({ fontFamily: 'BricolageGrotesque-ExtraBold', fontSize: 40 });
});

it('names only colours, spacings and radii that exist in its variants', () => {
  const isColor = (key: string) => /[cC]olor$/.test(key);
  const isSpacing = (key: string) => /^(padding|margin|gap)/.test(key);
  const tableOf = (key: string): object | undefined =>
    isColor(key)
      ? Theme.colors
      : isSpacing(key)
        ? Theme.spacing
        : key === 'borderRadius'
          ? Theme.borderRadii
          : undefined;

  const tables = Object.entries(Theme).filter(([name]) => name.endsWith('Variants'));
  expect(tables.length).toBeGreaterThan(10);
  const missing = tables.flatMap(([table, variants]) =>
    Object.entries({ ...variants }).flatMap(([variant, entry]) =>
      Object.entries({ ...entry })
        .filter(([key, value]) => {
          const known = tableOf(key);
          return known && !(String(value) in known);
        })
        .map(([key, value]) => `${table}.${variant}.${key}: ${String(value)}`),
    ),
  );
  expect(missing).toEqual([]);
});
