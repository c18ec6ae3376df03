import {
  boxRestyleFunctions,
  createRestyleComponent,
  createVariant,
  type VariantProps,
} from '@shopify/restyle';

import { useTheme, type ColorName, type KitTheme } from '../../theme';
import { Text, type ViewProps } from '../primitives';

export type BadgeState = 'new' | 'accepted' | 'denied' | 'thumbnail' | 'completed';

type BadgeBoxProps = ViewProps & VariantProps<KitTheme, 'stateBadgeVariants'>;

const BadgeBox = createRestyleComponent<BadgeBoxProps, KitTheme>([
  ...boxRestyleFunctions,
  createVariant({ themeKey: 'stateBadgeVariants' }),
]);

const textColors: Partial<Record<BadgeState, ColorName>> = {
  new: 'indigo600',
  accepted: 'green700',
  denied: 'orange800',
  thumbnail: 'grey800',
};

export interface StateBadgeProps extends ViewProps {
  label: string;
  variant?: BadgeState;
  /** Takes precedence over `variant`. */
  type?: BadgeState;
}

export function StateBadge({ label, variant, type, ...rest }: StateBadgeProps) {
  const { borders, spacing } = useTheme();
  const state = type ?? variant;
  return (
    <BadgeBox
      variant={state}
      height={spacing.spacing300}
      borderWidth={borders.borderRegular}
      borderRadius="radii1000"
      paddingHorizontal="spacing100"
      alignItems="center"
      justifyContent="center"
      {...rest}
    >
      <Text
        variant="captionM1"
        weight={state === 'thumbnail' ? 'regular' : 'medium'}
        color={(state && textColors[state]) ?? 'grey600'}
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {label}
      </Text>
    </BadgeBox>
  );
}
