import { SvgXml } from 'react-native-svg';

/** Fills its box from the top left corner, at the art's own ratio. */
export function CoverArt({ markup }: { markup: string }) {
  return <SvgXml xml={markup} width="100%" height="100%" preserveAspectRatio="xMinYMin slice" />;
}
