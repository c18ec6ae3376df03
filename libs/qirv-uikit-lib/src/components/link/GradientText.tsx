import { Text, type TextProps } from '../primitives';

export interface GradientTextProps extends TextProps {
  colors: readonly string[];
}

/** Text in the first of its colours. */
export function GradientText({ colors, style, ...rest }: GradientTextProps) {
  return <Text {...rest} style={[style, { color: colors[0] }]} />;
}
