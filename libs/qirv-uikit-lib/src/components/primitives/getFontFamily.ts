const suffixes = new Map([
  ['medium', 'Medium'],
  ['semi-bold', 'SemiBold'],
  ['bold', 'Bold'],
]);

const replacedByInter = ['Roboto', 'SourceSerifPro'];

/** The `fontFamily` for a family and weight, to spread into props or a style. */
export function getFontFamily(family: string, weight?: string) {
  const usedFamily = replacedByInter.includes(family) ? 'Inter' : family;
  return { fontFamily: `${usedFamily}-${suffixes.get(weight ?? '') ?? 'Regular'}` };
}
