export interface SvgMarkupProps {
  /** A whole SVG document. */
  markup: string;
  width: number;
  height: number;
  /** The value of "currentColor" in the document. */
  color?: string;
}
