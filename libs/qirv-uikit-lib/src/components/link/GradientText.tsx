import { Text, type TextProps } from '../primitives';

export interface GradientTextProps extends TextProps {
  colors: readonly string[];
}

/** Despite its name, uses only the first colour. */
export function GradientText({ colors, style, ...rest }: GradientTextProps) {
  return <Text {...rest} style={[style, { color: colors[0] }]} />;
}
