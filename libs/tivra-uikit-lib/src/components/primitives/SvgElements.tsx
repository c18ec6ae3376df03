import { useId, type CSSProperties } from 'react';

interface SvgElementsProps {
  markup: string;
  /** Attributes of the `<svg>` element. */
  attributes: string;
  style: CSSProperties;
}

/**
 * Inlines an SVG document, so that nothing has to load. Ids get a prefix, as gradients and masks of
 * two pictures would clash otherwise.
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
