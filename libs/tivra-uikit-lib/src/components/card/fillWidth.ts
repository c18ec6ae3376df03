import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

const sides = [
  'margin',
  'marginHorizontal',
  'marginLeft',
  'marginRight',
  'marginStart',
  'marginEnd',
] as const;

type Margins = Partial<Record<(typeof sides)[number], unknown>>;

/** Fills the parent's width, minus any horizontal margins. */
export function fillWidth({
  style,
  ...props
}: Margins & { style?: StyleProp<ViewStyle> }): Pick<ViewStyle, 'width' | 'alignSelf'> {
  const margins: Margins = { ...StyleSheet.flatten(style), ...props };
  return sides.some((side) => margins[side]) ? { alignSelf: 'stretch' } : { width: '100%' };
}
