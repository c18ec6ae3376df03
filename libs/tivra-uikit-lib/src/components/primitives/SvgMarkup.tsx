import type { SvgMarkupProps } from './SvgMarkup.types';

const namespace = 'xmlns="http://www.w3.org/2000/svg"';

/**
 * An image rather than elements of the page: cheap in long lists, and the ids of two pictures
 * (gradients, masks) cannot meet.
 */
export function SvgMarkup({ markup, width, height, color = 'black' }: SvgMarkupProps) {
  const painted = markup.replaceAll('currentColor', color);
  const document = painted.includes('xmlns=')
    ? painted
    : painted.replace('<svg', `<svg ${namespace}`);
  return (
    <img
      alt=""
      draggable={false}
      decoding="sync"
      src={`data:image/svg+xml,${encodeURIComponent(document)}`}
      width={width}
      height={height}
      style={{ display: 'block', pointerEvents: 'none' }}
    />
  );
}
