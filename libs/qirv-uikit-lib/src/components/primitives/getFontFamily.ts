const suffixes = new Map([
  ['medium', 'Medium'],
  ['semi-bold', 'SemiBold'],
  ['bold', 'Bold'],
]);

const drawnInInter = ['Roboto', 'SourceSerifPro'];

/** The `fontFamily` for a family and weight, to spread into props or a style. */
export function getFontFamily(family: string, weight?: string) {
  const drawn = drawnInInter.includes(family) ? 'Inter' : family;
  return { fontFamily: `${drawn}-${suffixes.get(weight ?? '') ?? 'Regular'}` };
}
