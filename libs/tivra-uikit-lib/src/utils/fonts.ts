/** The name used in font files, e.g. "BricolageGrotesque_SemiCondensed". */
export function formatFontFamily(name: string): string {
  if (!name.includes('Bricolage')) return name;
  const [family = '', style = '', width] = name.split(/[\s_]+/).filter(Boolean);
  return width === undefined ? family + style : `${family}${style}_${width}`;
}

const suffixes: { readonly [weight: string]: string | undefined } = {
  '500': '-Medium',
  medium: '-Medium',
  '600': '-SemiBold',
  'semi-bold': '-SemiBold',
  '700': '-Bold',
  bold: '-Bold',
  '800': '-ExtraBold',
  'extra-bold': '-ExtraBold',
};

/** The `fontFamily` for a family and weight, to spread into a style. */
export function getFontWeight(family: string, weight?: string): { fontFamily: string } {
  return { fontFamily: family + ((weight && suffixes[weight]) || '-Regular') };
}
