import type { ColorName } from '../../../theme';

/** An entry of the menu; callers may carry more in it. */
export interface SelectInputItem {
  label: string;
  caption?: string;
  /** An SVG document. */
  icon?: string;
  /** A colour of the theme by name, or any colour value. */
  iconColor?: ColorName | (string & {});
}
