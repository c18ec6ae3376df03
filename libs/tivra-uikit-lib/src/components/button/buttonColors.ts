import type { ColorName, Theme } from '../../theme';
import type { tivraTheme } from '../../theme/tivraTheme';
import { upperFirst } from '../../utils/upperFirst';

export type ButtonVariant = Exclude<keyof (typeof tivraTheme)['buttonVariants'], 'defaults'>;
/** The button styles of the older kit. */
export type OlderButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'small';
export type ButtonState = 'Default' | 'Hover' | 'Pressed' | 'Disabled';

const variantPattern = /^([a-z]+)(Primary|Secondary|Tertiary)(Medium|Small)$/;

export interface ButtonColors {
  background?: ColorName;
  foreground?: ColorName;
  border?: ColorName;
}

/** A disabled primary button looks the same in both kits, and its label is legible. */
const disabledPrimary: ButtonColors = {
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
  const [, intent = '', emphasis, size] = variantPattern.exec(variant) ?? [];
  if (emphasis === 'Primary' && state === 'Disabled') return disabledPrimary;
  // Bright colours are only legible with large text, and those for hovering are even paler. Where
  // they would be illegible, use the darker ones of the pressed state.
  const isBright = intent !== 'neutral' && intent !== 'warning';
  const hasSmallText = emphasis === 'Tertiary' || (emphasis === 'Primary' && size === 'Small');
  const isHovered = state === 'Hover';
  const isTooPale = isBright
    ? hasSmallText || (emphasis === 'Primary' && isHovered)
    : emphasis === 'Tertiary' && isHovered;
  const shade = isTooPale && state !== 'Disabled' ? 'Pressed' : state;
  const findColor = (part: string): ColorName | undefined => {
    const name = `button${upperFirst(intent)}${emphasis}${part}${shade}`;
    return isColorName(colors, name) ? name : undefined;
  };
  const background = findColor('Background');
  return {
    background,
    foreground: findColor('Foreground'),
    border: findColor('Border') ?? background,
  };
}

const filled = (background: ColorName): ButtonColors => ({
  background,
  foreground: 'white',
  border: background,
});
const outlined = (color: ColorName): ButtonColors => ({ foreground: color, border: color });

const outline = {
  Default: outlined('grey800'),
  Pressed: outlined('pressedButton'),
  Disabled: outlined('grey300'),
};

type OlderStateColors = { Default: ButtonColors } & Partial<
  Record<ButtonState | 'Loading', ButtonColors>
>;

/** Missing states fall back to `Default`. */
const olderColors: Record<OlderButtonVariant, OlderStateColors> = {
  primary: {
    Default: filled('brand'),
    Pressed: filled('pressedButton'),
    Loading: filled('orange300'),
    Disabled: disabledPrimary,
  },
  secondary: outline,
  small: outline,
  tertiary: { Default: { foreground: 'grey800' }, Disabled: { foreground: 'grey300' } },
};

/** Like `buttonColors`, for the older kit. */
export function olderButtonColors(
  variant: OlderButtonVariant,
  state: ButtonState,
  isLoading = false,
): ButtonColors {
  const colors = olderColors[variant] ?? olderColors.primary;
  const loadingColors = isLoading && state !== 'Disabled' ? colors.Loading : undefined;
  return loadingColors ?? colors[state] ?? colors.Default;
}

function isColorName(colors: Theme['colors'], name: string): name is ColorName {
  return Object.hasOwn(colors, name);
}
