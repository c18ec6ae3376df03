import { palette } from '../palette';
import { leaves } from './leaf';
import { dropShadow } from './shadow';

type FullHue = 'grey' | 'purple' | 'yellow' | 'red' | 'green' | 'indigo' | 'poppy';
type SoftHue = 'mint' | 'blue' | 'pink' | 'orange';

const fullHue = (hue: FullHue) =>
  leaves('color', {
    '10': palette[`${hue}10`],
    '100': palette[`${hue}100`],
    '200': palette[`${hue}200`],
    '300': palette[`${hue}300`],
    '400': palette[`${hue}400`],
    '500': palette[`${hue}500`],
    '600': palette[`${hue}600`],
    '700': palette[`${hue}700`],
    '800': palette[`${hue}800`],
    '900': palette[`${hue}900`],
  });

const softHue = (hue: SoftHue) =>
  leaves('color', {
    '200': palette[`${hue}200`],
    '500': palette[`${hue}500`],
    '800': palette[`${hue}800`],
  });

const shade = (alpha: string) => `rgba( {core.color.purple.900}, ${alpha})`;

/** Raw values, which all other tokens refer to. */
export const core = {
  color: {
    ...leaves('color', { white: palette.white, black: palette.black }),
    grey: fullHue('grey'),
    purple: fullHue('purple'),
    yellow: fullHue('yellow'),
    red: fullHue('red'),
    green: fullHue('green'),
    indigo: fullHue('indigo'),
    poppy: fullHue('poppy'),
    mint: softHue('mint'),
    blue: softHue('blue'),
    pink: softHue('pink'),
    orange: softHue('orange'),
    sunflower: leaves('color', {
      '100': palette.sunflower100,
      '200': palette.sunflower200,
      '400': palette.sunflower400,
      '500': palette.sunflower500,
    }),
  },
  rem: leaves('number', {
    '125': '0.125rem',
    '250': '0.25rem',
    '500': '0.5rem',
    '750': '0.75rem',
    '1000': '1rem',
    '1250': '1.25rem',
    '1500': '1.5rem',
    '2000': '2rem',
    '2500': '2.5rem',
    '3000': '3rem',
    '4000': '4rem',
  }),
  opacity: leaves('opacity', { '8': '8%', '15': '15%', '50': '50%', '85': '85%', '92': '92%' }),
  'font-family': leaves('fontFamilies', {
    main: 'Bricolage Grotesque',
    secondary: 'Inter',
    tertiary: 'Bricolage Grotesque SemiCondensed',
  }),
  kerning: leaves('letterSpacing', { none: '0%', condensed: '-4%' }),
  'text-decoration': leaves('textDecoration', { none: 'none', underline: 'underline' }),
  'text-transform': leaves('textCase', { none: 'none', uppercase: 'uppercase' }),
  'line-height': leaves('lineHeights', {
    '750': '0.750rem',
    '875': '0.875rem',
    '1000': '1rem',
    '1250': '1.25rem',
    '1375': '1.375rem',
    '1500': '1.5rem',
    '1625': '1.625rem',
    '1750': '1.75rem',
    '2000': '2rem',
    '2125': '2.125rem',
    '2375': '2.375rem',
    '2500': '2.5rem',
    '3000': '3rem',
    '3625': '3.625rem',
  }),
  'font-weight': leaves('fontWeights', {
    regular: '400',
    medium: '500',
    semibold: '600',
    bold: '700',
    extrabold: '800',
    italic: 'Italic',
  }),
  'font-size': leaves('fontSizes', {
    '625': '0.625rem',
    '750': '0.75rem',
    '875': '0.875rem',
    '1000': '1rem',
    '1125': '1.125rem',
    '1250': '1.25rem',
    '1375': '1.375rem',
    '1500': '1.5rem',
    '1625': '1.625rem',
    '1750': '1.75rem',
    '2000': '2rem',
    '2125': '2.125rem',
    '2500': '2.5rem',
    '3000': '3rem',
  }),
  'box-shadow': {
    offset: leaves('boxShadow', {
      level0: [dropShadow([0, 1, 3, 0], shade('0.10')), dropShadow([0, 1, 2, 0], shade('0.06'))],
      level1: [dropShadow([0, 4, 8, -2], shade('0.10')), dropShadow([0, 2, 4, -2], shade('0.06'))],
      level2: [
        dropShadow([0, 12, 16, -4], shade('0.10')),
        dropShadow([0, 4, 6, -2], shade('0.05')),
      ],
      level3: [
        dropShadow([0, 20, 24, -4], shade('0.10')),
        dropShadow([0, 8, 8, -4], shade('0.04')),
      ],
      level4: [dropShadow([0, 24, 48, -12], shade('0.25'))],
    }),
    'no-offset': leaves('boxShadow', {
      level0: dropShadow([0, 0, 16, 0], shade('0.16')),
      level1: dropShadow([0, 0, 32, 0], shade('0.10')),
    }),
  },
  px: leaves('number', {
    '125': '1px',
    '250': '2px',
    '1000': '8px',
    '1500': '12px',
    '2000': '16px',
    '3000': '24px',
    '4000': '32px',
    '100000': '800px',
  }),
};
