import { useId, type CSSProperties } from 'react';

interface SvgElementsProps {
  markup: string;
  /** How the drawing lies in its box. */
  attributes: string;
  style: CSSProperties;
}

/**
 * Draws an SVG document with elements of the page, which nothing has to load. They get ids of their
 * own, as those of two pictures (gradients, masks) may not meet.
 */
export function SvgElements({ markup, attributes, style }: SvgElementsProps) {
  const id = useId();
  const elements = markup
    .replaceAll(/ id="|url\(#/g, (start) => start + id)
    .replace('<svg', `<svg style="display:block" ${attributes}`);
  return (
    <div
      aria-hidden
      style={{ pointerEvents: 'none', ...style }}
      dangerouslySetInnerHTML={{ __html: elements }}
    />
  );
}
