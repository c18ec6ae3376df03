import { splitReference } from '../converters';
import { palette } from '../palette';

const byName: { readonly [name: string]: string | undefined } = palette;

/** The palette's colour for `{core.color.grey.10}` or `{core.color.white}`. */
export function getPaletteColors(reference: string): string | undefined | null {
  try {
    const parts = splitReference(reference);
    const last = parts.at(-1) ?? '';
    return byName[Number.isNaN(parseInt(last, 10)) ? last : `${parts.at(-2)}${last}`];
  } catch {
    return null;
  }
}
