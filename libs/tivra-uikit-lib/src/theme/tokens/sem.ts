import { leaves } from './leaf';
import { typography } from './typography';

type Hue = 'poppy' | 'yellow' | 'red' | 'green' | 'indigo';

const ref = (hue: string, level: number) => `{core.color.${hue}.${level}}`;

const status = (hue: Hue) => ({
  background: {
    ...leaves('color', { minor: ref(hue, 10), weak: ref(hue, 100), soft: ref(hue, 300) }),
    reverse: leaves('color', {
      balanced: ref(hue, 500),
      powerful: ref(hue, 700),
      extreme: ref(hue, 900),
    }),
  },
  foreground: {
    ...leaves('color', {
      extreme: ref(hue, 900),
      powerful: ref(hue, 700),
      balanced: ref(hue, 500),
    }),
    reverse: leaves('color', { weak: ref(hue, 100), low: ref(hue, 200) }),
  },
  outline: leaves('color', { low: ref(hue, 200), balanced: ref(hue, 500), extreme: ref(hue, 900) }),
});

/** Yellow is too light for text on white, so `foreground` only has level 500 under `reverse`. */
const warning = {
  background: {
    ...leaves('color', {
      minor: ref('yellow', 10),
      weak: ref('yellow', 100),
      soft: ref('yellow', 300),
      balanced: ref('yellow', 500),
    }),
    reverse: leaves('color', { powerful: ref('yellow', 700), extreme: ref('yellow', 900) }),
  },
  foreground: {
    ...leaves('color', { extreme: ref('yellow', 900), powerful: ref('yellow', 700) }),
    reverse: leaves('color', {
      weak: ref('yellow', 100),
      low: ref('yellow', 200),
      balanced: ref('yellow', 500),
    }),
  },
  outline: leaves('color', {
    low: ref('yellow', 200),
    balanced: ref('yellow', 500),
    extreme: ref('yellow', 900),
  }),
};

const decorative = (hue: 'mint' | 'blue' | 'pink' | 'orange') => ({
  background: {
    ...leaves('color', { low: ref(hue, 200) }),
    reverse: leaves('color', { low: ref(hue, 500), mid: ref(hue, 800) }),
  },
  foreground: {
    ...leaves('color', { base: '{core.color.black}', default: ref(hue, 800) }),
    reverse: leaves('color', { base: '{core.color.white}', default: ref(hue, 200) }),
  },
});

const brand = (hue: 'poppy' | 'sunflower') =>
  leaves('color', {
    balanced: ref(hue, 500),
    soft: ref(hue, 400),
    low: ref(hue, 200),
    weak: ref(hue, 100),
  });

/** Semantic tokens. */
export const sem = {
  spacing: leaves('spacing', {
    '25': '{core.rem.125}',
    '50': '{core.rem.250}',
    '100': '{core.rem.500}',
    '150': '{core.rem.750}',
    '200': '{core.rem.1000}',
    '250': '{core.rem.1250}',
    '300': '{core.rem.1500}',
    '400': '{core.rem.2000}',
    '500': '{core.rem.2500}',
    '600': '{core.rem.3000}',
    '800': '{core.rem.4000}',
  }),
  'border-width': leaves('borderWidth', { s: '{core.px.125}', m: '{core.px.250}' }),
  'border-radius': leaves('borderRadius', {
    default: '{core.px.1000}',
    medium: '{core.px.2000}',
    large: '{core.px.3000}',
    circle: '{core.px.100000}',
  }),
  sizing: leaves('sizing', { s: '{core.rem.1000}', m: '{core.rem.1500}', l: '{core.rem.2000}' }),
  elevation: leaves('boxShadow', {
    minimum: '{core.box-shadow.offset.level0}',
    default: '{core.box-shadow.offset.level1}',
    elevated: '{core.box-shadow.offset.level2}',
    raised: '{core.box-shadow.offset.level3}',
    overlay: '{core.box-shadow.offset.level4}',
  }),
  text: typography,
  'cut-off': leaves('boxShadow', {
    light: '{core.box-shadow.no-offset.level0}',
    heavy: '{core.box-shadow.no-offset.level1}',
  }),
  opacity: leaves('opacity', {
    weakest: '{core.opacity.8}',
    weak: '{core.opacity.15}',
    medium: '{core.opacity.50}',
    strong: '{core.opacity.85}',
    strongest: '{core.opacity.92}',
  }),
  color: {
    neutral: {
      background: {
        ...leaves('color', {
          base: '{core.color.white}',
          weak: ref('grey', 100),
          low: ref('grey', 200),
          soft: ref('grey', 300),
        }),
        reverse: leaves('color', {
          balanced: ref('grey', 500),
          powerful: ref('grey', 700),
          extreme: ref('grey', 900),
        }),
        ...leaves('color', { Minor: ref('grey', 10) }),
      },
      foreground: {
        ...leaves('color', {
          base: '{core.color.black}',
          powerful: ref('grey', 600),
          balanced: ref('grey', 500),
        }),
        reverse: leaves('color', { base: '{core.color.white}', low: ref('grey', 200) }),
      },
      outline: leaves('color', {
        low: ref('grey', 200),
        balanced: ref('grey', 500),
        extreme: ref('grey', 900),
      }),
    },
    interactive: status('poppy'),
    warning,
    error: status('red'),
    success: status('green'),
    information: status('indigo'),
    decorative: {
      mint: decorative('mint'),
      blue: decorative('blue'),
      pink: decorative('pink'),
      orange: decorative('orange'),
    },
    brand: { primary: brand('poppy'), secondary: brand('sunflower') },
  },
};
