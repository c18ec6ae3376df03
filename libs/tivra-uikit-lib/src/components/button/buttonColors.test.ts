import { Theme } from '../../theme';
import { buttonColors, olderButtonColors, type ButtonColors } from './buttonColors';

const { colors } = Theme;
const valuesOf = ({ background, foreground, border }: ButtonColors) =>
  [background, foreground, border].map((name) => name && colors[name]);

it.each([
  ['interactivePrimaryMedium', 'Pressed', [colors.poppy600, colors.white, colors.poppy600]],
  ['interactivePrimarySmall', 'Default', [colors.poppy600, colors.white, colors.poppy600]],
  ['dangerPrimarySmall', 'Disabled', [colors.grey300, colors.grey600, colors.grey300]],
  ['neutralSecondarySmall', 'Hover', [colors.grey100, colors.grey900, colors.grey500]],
  ['neutralSecondarySmall', 'Disabled', [colors.grey200, colors.grey500, colors.grey200]],
  ['warningTertiaryMedium', 'Default', [undefined, colors.yellow700, undefined]],
] as const)('%s, %s, takes its colours from the theme', (variant, state, values) => {
  expect(valuesOf(buttonColors(colors, variant, state))).toEqual(values);
});

const darkRed = '#DA1B1B';

it.each([
  ['primary', 'Default', false, [colors.brand, colors.white, colors.brand]],
  ['primary', 'Hover', false, [colors.brand, colors.white, colors.brand]],
  ['primary', 'Pressed', false, [darkRed, colors.white, darkRed]],
  ['primary', 'Pressed', true, [colors.orange300, colors.white, colors.orange300]],
  ['primary', 'Disabled', true, [colors.grey300, colors.grey600, colors.grey300]],
  ['secondary', 'Default', true, [undefined, colors.grey800, colors.grey800]],
  ['small', 'Pressed', true, [undefined, darkRed, darkRed]],
  ['secondary', 'Disabled', false, [undefined, colors.grey300, colors.grey300]],
  ['tertiary', 'Pressed', false, [undefined, colors.grey800, undefined]],
  ['tertiary', 'Disabled', false, [undefined, colors.grey300, undefined]],
] as const)('the older %s, %s, loading: %s', (variant, state, isLoading, values) => {
  expect(valuesOf(olderButtonColors(variant, state, isLoading))).toEqual(values);
});
