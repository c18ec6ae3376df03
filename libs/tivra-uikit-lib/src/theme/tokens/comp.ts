import { leaves } from './leaf';
import { dropShadow } from './shadow';

const ref = (hue: string, level: number) => `{core.color.${hue}.${level}}`;
const grey = (level: number) => ref('grey', level);
const white = '{core.color.white}';
const black = '{core.color.black}';

type ButtonStates = readonly [normal: string, hover: string, pressed: string, disabled: string];

const buttonStates = ([normal, hover, pressed, disabled]: ButtonStates) =>
  leaves('color', { default: normal, hover, pressed, disabled });

const tertiary = (hue: string) => ({
  foreground: buttonStates([ref(hue, 500), ref(hue, 300), ref(hue, 700), grey(500)]),
});

const filledButton = (hue: 'poppy' | 'red') => ({
  primary: {
    background: buttonStates([ref(hue, 500), ref(hue, 400), ref(hue, 600), grey(200)]),
    foreground: buttonStates([white, white, white, grey(500)]),
  },
  secondary: {
    background: buttonStates([ref(hue, 100), ref(hue, 10), ref(hue, 200), grey(200)]),
    foreground: buttonStates([ref(hue, 700), ref(hue, 700), ref(hue, 700), grey(500)]),
  },
  tertiary: tertiary(hue),
});

type InputColors = {
  default: string;
  hover: string;
  active: string;
  filled: string;
  disabled: string;
  error: string;
};

const inputStates = ({ error, ...colors }: InputColors) =>
  leaves('color', { ...colors, 'filled-disabled': colors.disabled, error });

/** The same colour in all states, except when disabled and perhaps for errors. */
const uniformInput = (color: string, disabled: string, error = color) =>
  inputStates({ default: color, hover: color, active: color, filled: color, disabled, error });

const ring = (spread: number, color: string) => dropShadow([0, 0, 0, spread], color);

/** Component tokens. */
export const comp = {
  color: {
    button: {
      interactive: filledButton('poppy'),
      danger: filledButton('red'),
      neutral: {
        secondary: {
          background: buttonStates([grey(10), grey(100), grey(200), grey(200)]),
          foreground: buttonStates([grey(900), grey(900), grey(900), grey(500)]),
          border: leaves('color', { default: grey(300), hover: grey(500), pressed: grey(200) }),
        },
        tertiary: { foreground: buttonStates([grey(800), grey(500), black, grey(500)]) },
      },
      success: { tertiary: tertiary('green') },
      information: { tertiary: tertiary('indigo') },
      warning: {
        tertiary: {
          foreground: buttonStates([
            ref('yellow', 700),
            ref('yellow', 500),
            ref('yellow', 900),
            grey(500),
          ]),
        },
      },
    },
    input: {
      background: uniformInput(white, grey(100)),
      foreground: {
        content: inputStates({
          default: grey(400),
          hover: grey(400),
          active: black,
          filled: black,
          disabled: grey(400),
          error: black,
        }),
        label: uniformInput(grey(700), grey(400)),
        'optional-text': uniformInput(grey(500), grey(400)),
        'helper-text': uniformInput(grey(500), grey(400), ref('red', 700)),
      },
      outline: inputStates({
        default: grey(300),
        hover: grey(500),
        active: ref('purple', 500),
        filled: grey(300),
        disabled: grey(200),
        error: ref('red', 500),
      }),
    },
  },
  'box-shadow': {
    control: {
      interactive: leaves('boxShadow', {
        pressed: ring(3, 'rgba( {core.color.purple.500}, 0.20)'),
      }),
      error: leaves('boxShadow', { pressed: ring(3, 'rgba( {core.color.red.500}, 0.20)') }),
    },
    input: leaves('boxShadow', {
      hover: ring(2, ref('grey', 200)),
      active: ring(2, ref('purple', 200)),
    }),
  },
  radius: {
    button: leaves('borderRadius', { medium: '{core.px.1500}', small: '{core.px.1000}' }),
    input: leaves('borderRadius', { default: '{core.px.1500}' }),
  },
};
