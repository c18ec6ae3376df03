import type { ColorName } from '../../../theme';

/** A menu item; callers may add their own properties. */
export interface SelectInputItem {
  label: string;
  caption?: string;
  /** An SVG document. */
  icon?: string;
  /** A colour of the theme by name, or any colour value. */
  iconColor?: ColorName | (string & {});
}
