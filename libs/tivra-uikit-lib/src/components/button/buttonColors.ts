import type { ColorName, Theme } from '../../theme';
import type { tivraTheme } from '../../theme/tivraTheme';
import { upperFirst } from '../../utils/upperFirst';

export type ButtonVariant = Exclude<keyof (typeof tivraTheme)['buttonVariants'], 'defaults'>;
/** The older kit's. */
export type ButtonLook = 'primary' | 'secondary' | 'tertiary' | 'small';
export type ButtonState = 'Default' | 'Hover' | 'Pressed' | 'Disabled';

const look = /^([a-z]+)(Primary|Secondary|Tertiary)(Medium|Small)$/;

export interface ButtonColors {
  background?: ColorName;
  foreground?: ColorName;
  border?: ColorName;
}

/** A main button that takes no presses looks the same in both kits, and its words can be read. */
const disabledMain: ButtonColors = {
  background: 'grey300',
  foreground: 'grey600',
  border: 'grey300',
};

/** What the theme holds for a look in a state; a tertiary button has no ground of its own. */
export function buttonColors(
  colors: Theme['colors'],
  variant: ButtonVariant,
  state: ButtonState,
): ButtonColors {
  const [, intent = '', rank, size] = look.exec(variant) ?? [];
  if (rank === 'Primary' && state === 'Disabled') return disabledMain;
  // White and the brand's red suit large words alone; all others take the darker shade at once.
  const isBright = intent !== 'neutral' && intent !== 'warning';
  const isSmall = rank === 'Tertiary' || (rank === 'Primary' && size === 'Small');
  const isHovered = state === 'Hover';
  const isPale = isBright
    ? isSmall || (rank === 'Primary' && isHovered)
    : rank === 'Tertiary' && isHovered;
  const shade = isPale && state !== 'Disabled' ? 'Pressed' : state;
  const named = (part: string): ColorName | undefined => {
    const name = `button${upperFirst(intent)}${rank}${part}${shade}`;
    return isColorName(colors, name) ? name : undefined;
  };
  const background = named('Background');
  return { background, foreground: named('Foreground'), border: named('Border') ?? background };
}

const filled = (ground: ColorName): ButtonColors => ({
  background: ground,
  foreground: 'white',
  border: ground,
});
const outlined = (line: ColorName): ButtonColors => ({ foreground: line, border: line });

const outline = {
  Default: outlined('grey800'),
  Pressed: outlined('pressedButton'),
  Disabled: outlined('grey300'),
};

type OlderLook = { Default: ButtonColors } & Partial<Record<ButtonState | 'Loading', ButtonColors>>;

/** What is not named looks as it does at rest. */
const olderLooks: Record<ButtonLook, OlderLook> = {
  primary: {
    Default: filled('brand'),
    Pressed: filled('pressedButton'),
    Loading: filled('orange300'),
    Disabled: disabledMain,
  },
  secondary: outline,
  small: outline,
  tertiary: { Default: { foreground: 'grey800' }, Disabled: { foreground: 'grey300' } },
};

/** The same for the older kit's buttons. */
export function olderButtonColors(
  look: ButtonLook,
  state: ButtonState,
  isLoading = false,
): ButtonColors {
  const colors = olderLooks[look] ?? olderLooks.primary;
  const busy = isLoading && state !== 'Disabled' ? colors.Loading : undefined;
  return busy ?? colors[state] ?? colors.Default;
}

function isColorName(colors: Theme['colors'], name: string): name is ColorName {
  return Object.hasOwn(colors, name);
}
