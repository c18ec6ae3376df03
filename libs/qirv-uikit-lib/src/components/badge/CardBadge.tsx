import {
  boxRestyleFunctions,
  createRestyleComponent,
  createVariant,
  type VariantProps,
} from '@shopify/restyle';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View as PlainView, type StyleProp, type TextStyle } from 'react-native';

import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';
import { Text, type ViewProps } from '../primitives';

type BadgeBoxProps = ViewProps & VariantProps<KitTheme, 'cardBadgeVariants'>;

const BadgeBox = createRestyleComponent<BadgeBoxProps, KitTheme>([
  ...boxRestyleFunctions,
  createVariant({ themeKey: 'cardBadgeVariants' }),
]);

export interface CardBadgeProps extends ViewProps {
  label?: string;
  /** The card edge that the ribbon wraps around. */
  side?: 'left' | 'right';
  /** One colour for a solid band, more for a gradient. */
  colors?: readonly string[];
  /** Defaults to the first of `colors`. */
  colorFold?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/** A ribbon that goes round the card's edge. */
export function CardBadge({
  label,
  side = 'right',
  colors = [],
  colorFold = colors[0],
  labelStyle,
  children,
  ...rest
}: CardBadgeProps) {
  const { lineHeight, spacing } = useTheme();
  return (
    <BadgeBox
      variant={side}
      testID={testId('card-badge')}
      position="absolute"
      top={spacing.spacing200}
      flex={1}
      {...rest}
    >
      {children ?? (
        <>
          <Band colors={colors} side={side}>
            <Text
              variant="bodyM1"
              color="white"
              lineHeight={lineHeight.lineHeight75}
              textAlign="center"
              numberOfLines={1}
              maxFontSizeMultiplier={1}
              ellipsizeMode="tail"
              paddingHorizontal="spacing100"
              style={[styles.label, labelStyle]}
            >
              {label}
            </Text>
          </Band>
          <PlainView style={[styles.fold, folds[side], { borderTopColor: colorFold }]} />
        </>
      )}
    </BadgeBox>
  );
}

interface BandProps {
  colors: readonly string[];
  side: 'left' | 'right';
  children: ReactNode;
}

function Band({ colors, side, children }: BandProps) {
  const [first, second, ...others] = colors;
  const style = [styles.band, bands[side]];
  if (first === undefined || second === undefined) {
    return <PlainView style={[style, { backgroundColor: first }]}>{children}</PlainView>;
  }
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { flexBasis: 24 },
  label: { paddingVertical: 3 },
  fold: { top: -0.5, borderTopWidth: 3 },
});

const bands = StyleSheet.create({
  left: { borderTopRightRadius: 50, borderBottomRightRadius: 50 },
  right: { borderTopLeftRadius: 50, borderBottomLeftRadius: 50 },
});

const folds = StyleSheet.create({
  left: { alignSelf: 'flex-start', borderLeftWidth: 4, borderLeftColor: 'transparent' },
  right: { alignSelf: 'flex-end', borderRightWidth: 4, borderRightColor: 'transparent' },
});
