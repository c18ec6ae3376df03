import { mergedTheme } from './mergedTheme';
import { oldTivraTheme } from './older/oldTivraTheme';
import { palette } from './palette';
import { Theme } from './Theme';

it('is up to date with its tables (run `npm run theme`)', () => {
  expect(Theme).toEqual(mergedTheme);
});

it('merges both themes, preferring the newer one', () => {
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

it('keeps the colour of older aliases when the palette replaces their source', () => {
  expect(Theme.colors.defaultBorderCard).toBe(oldTivraTheme.colors.grey300);
  expect(Theme.colors.grey300).toBe(palette.grey300);
});

it('has only valid colour values', () => {
  const broken = Object.entries(Theme.colors).filter(([, color]) => !/^#\w{6}(\w\w)?$/.test(color));
  expect(broken).toEqual([]);
});

it('has 122 semantic, 109 component and 4 ring colours', () => {
  const generated = Object.keys(Theme.colors).filter(
    (name) => !(name in palette) && !(name in oldTivraTheme.colors),
  );
  expect(generated).toHaveLength(122 + 109 + 4);
});

it('uses body text if no variant is set', () => {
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

it('variants only reference existing colours, spacings and radii', () => {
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
          const allowed = tableOf(key);
          return allowed && !(String(value) in allowed);
        })
        .map(([key, value]) => `${table}.${variant}.${key}: ${String(value)}`),
    ),
  );
  expect(missing).toEqual([]);
});
