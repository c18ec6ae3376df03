import { SvgElements } from './SvgElements';
import type { SvgMarkupProps } from './SvgMarkup.types';

export function SvgMarkup({ markup, width, height, color = 'black' }: SvgMarkupProps) {
  return (
    <SvgElements
      markup={markup}
      attributes={`width="${width}" height="${height}"`}
      style={{ width, height, color }}
    />
  );
}
