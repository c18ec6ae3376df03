import { SvgXml } from 'react-native-svg';

/** Covers its box, aligned to the top left and without distortion. */
export function CoverArt({ markup }: { markup: string }) {
  return <SvgXml xml={markup} width="100%" height="100%" preserveAspectRatio="xMinYMin slice" />;
}
