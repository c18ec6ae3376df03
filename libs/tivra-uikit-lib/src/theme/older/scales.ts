/** Prefixes of the font files' names, followed by the weight. */
export const fontFamily = {
  inter: 'Inter',
  bricolage: 'BricolageGrotesque',
  roboto: 'Roboto',
  robotoCondensed: 'RobotoCondensed',
  sourceSerifPro: 'SourceSerifPro',
};

/** fontSize100 is 16 points, the size of running text. */
export const fontSize = {
  fontSize60: 10,
  fontSize75: 12,
  fontSize85: 14,
  fontSize100: 16,
  fontSize110: 18,
  fontSize125: 20,
  fontSize140: 22,
  fontSize150: 24,
  fontSize210: 34,
};

/** lineHeight100 is 24 points, the line of running text. */
export const lineHeight = {
  lineHeight50: 12,
  lineHeight60: 14,
  lineHeight65: 16,
  lineHeight75: 18,
  lineHeight85: 20,
  lineHeight90: 22,
  lineHeight100: 24,
  lineHeight108: 26,
  lineHeight125: 30,
  lineHeight158: 38,
};

/** spacing100 is 8 points; the newer scale has the same amounts under the bare numbers. */
export const spacing = {
  spacing25: 2,
  spacing50: 4,
  spacing75: 6,
  spacing100: 8,
  spacing125: 10,
  spacing150: 12,
  spacing200: 16,
  spacing250: 20,
  spacing300: 24,
  spacing350: 28,
  spacing400: 32,
  spacing450: 36,
  spacing500: 40,
  spacing550: 44,
  spacing600: 48,
  spacing650: 52,
  spacing700: 56,
  spacing750: 60,
  spacing800: 64,
  spacing850: 68,
  spacing900: 72,
  spacing950: 76,
  spacing1000: 80,
  spacing1100: 88,
  spacing1200: 96,
  spacing1250: 100,
  spacing1500: 120,
};

export const borders = { noBorder: 0, borderRegular: 1, borderLarge: 2 };
export const radii = { radii0: 0, radii100: 8, radii200: 16 };
export const borderRadii = { ...radii, radii1000: 50 };
export const breakpoints = { phone: 0, largePhone: 304, tablet: 768 };
