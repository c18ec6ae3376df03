import { SvgElements } from '../primitives/SvgElements';

const attributes = 'width="100%" height="100%" preserveAspectRatio="xMinYMin slice"';
const full = { width: '100%', height: '100%' };

/** Covers its box, aligned to the top left and without distortion. */
export function CoverArt({ markup }: { markup: string }) {
  return <SvgElements markup={markup} attributes={attributes} style={full} />;
}
