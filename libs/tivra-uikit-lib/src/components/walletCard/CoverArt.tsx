import { SvgElements } from '../primitives/SvgElements';

const attributes = 'width="100%" height="100%" preserveAspectRatio="xMinYMin slice"';
const full = { width: '100%', height: '100%' };

/** Fills its box from the top left corner, at the art's own ratio. */
export function CoverArt({ markup }: { markup: string }) {
  return <SvgElements markup={markup} attributes={attributes} style={full} />;
}
