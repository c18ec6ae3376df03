import type { ColorName, Theme } from '../../theme';
import type { tivraTheme } from '../../theme/tivraTheme';
import { upperFirst } from '../../utils/upperFirst';

export type ButtonVariant = Exclude<keyof (typeof tivraTheme)['buttonVariants'], 'defaults'>;
/** The button styles of the older kit. */
export type OlderButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'small';
export type ButtonState = 'Default' | 'Hover' | 'Pressed' | 'Disabled';

const look = /^([a-z]+)(Primary|Secondary|Tertiary)(Medium|Small)$/;

export interface ButtonColors {
  background?: ColorName;
  foreground?: ColorName;
  border?: ColorName;
}

/** A disabled primary button looks the same in both kits, and its label is legible. */
const disabledMain: ButtonColors = {
  background: 'grey300',
  foreground: 'grey600',
  border: 'grey300',
};

/** The theme's colours for a variant in a state. Tertiary buttons have no background. */
export function buttonColors(
  colors: Theme['colors'],
  variant: ButtonVariant,
  state: ButtonState,
): ButtonColors {
  const [, intent = '', rank, size] = look.exec(variant) ?? [];
  if (rank === 'Primary' && state === 'Disabled') return disabledMain;
  // White on the brand's red is only legible in large text: use the darker shade elsewhere.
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

/** Missing states fall back to `Default`. */
const olderColors: Record<OlderButtonVariant, OlderLook> = {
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

/** Like `buttonColors`, for the older kit. */
export function olderButtonColors(
  look: OlderButtonVariant,
  state: ButtonState,
  isLoading = false,
): ButtonColors {
  const colors = olderColors[look] ?? olderColors.primary;
  const busy = isLoading && state !== 'Disabled' ? colors.Loading : undefined;
  return busy ?? colors[state] ?? colors.Default;
}

function isColorName(colors: Theme['colors'], name: string): name is ColorName {
  return Object.hasOwn(colors, name);
}
