import { leaves } from './leaf';
import { dropShadow } from './shadow';

const of = (hue: string, level: number) => `{core.color.${hue}.${level}}`;
const grey = (level: number) => of('grey', level);
const white = '{core.color.white}';
const black = '{core.color.black}';

const buttonStates = (colors: readonly [string, string, string, string]) =>
  leaves('color', {
    default: colors[0],
    hover: colors[1],
    pressed: colors[2],
    disabled: colors[3],
  });

const tertiary = (hue: string) => ({
  foreground: buttonStates([of(hue, 500), of(hue, 300), of(hue, 700), grey(500)]),
});

const filledButton = (hue: 'poppy' | 'red') => ({
  primary: {
    background: buttonStates([of(hue, 500), of(hue, 400), of(hue, 600), grey(200)]),
    foreground: buttonStates([white, white, white, grey(500)]),
  },
  secondary: {
    background: buttonStates([of(hue, 100), of(hue, 10), of(hue, 200), grey(200)]),
    foreground: buttonStates([of(hue, 700), of(hue, 700), of(hue, 700), grey(500)]),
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

const restingInput = (color: string, disabled: string, error = color) =>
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
            of('yellow', 700),
            of('yellow', 500),
            of('yellow', 900),
            grey(500),
          ]),
        },
      },
    },
    input: {
      background: restingInput(white, grey(100)),
      foreground: {
        content: inputStates({
          default: grey(400),
          hover: grey(400),
          active: black,
          filled: black,
          disabled: grey(400),
          error: black,
        }),
        label: restingInput(grey(700), grey(400)),
        'optional-text': restingInput(grey(500), grey(400)),
        'helper-text': restingInput(grey(500), grey(400), of('red', 700)),
      },
      outline: inputStates({
        default: grey(300),
        hover: grey(500),
        active: of('purple', 500),
        filled: grey(300),
        disabled: grey(200),
        error: of('red', 500),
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
      hover: ring(2, of('grey', 200)),
      active: ring(2, of('purple', 200)),
    }),
  },
  radius: {
    button: leaves('borderRadius', { medium: '{core.px.1500}', small: '{core.px.1000}' }),
    input: leaves('borderRadius', { default: '{core.px.1500}' }),
  },
};
