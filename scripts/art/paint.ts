import { palette } from '../../libs/tivra-uikit-lib/src/theme/palette.ts';

/** The colours of the art: warm ones of its own beside the theme's families. */
export const paint = {
  ...palette,
  cream: '#FCF2DF',
  butter: '#FFE99B',
  sun: '#FFD84F',
  ochre: '#CF8D38',
  coral: '#ED6E6E',
  wine: '#994C4C',
  poppy: '#E84545',
  blush: '#FFD7D3',
  peach: '#F6A160',
} as const;
