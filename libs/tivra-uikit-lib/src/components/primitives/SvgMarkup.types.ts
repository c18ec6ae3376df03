export interface SvgMarkupProps {
  /** A whole SVG document. */
  markup: string;
  width: number;
  height: number;
  /** Paints what the document leaves to "currentColor". */
  color?: string;
}
