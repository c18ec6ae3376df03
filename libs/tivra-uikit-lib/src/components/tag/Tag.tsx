import { useTheme } from '../../theme';
import { Icon, Text, View, type ViewProps } from '../primitives';

export const TagSize = { LARGE: 'LARGE', MEDIUM: 'MEDIUM' } as const;
export type TagSize = keyof typeof TagSize;

export type TagVariant = 'neutral' | 'success' | 'warning' | 'error' | 'light';

export interface TagProps extends ViewProps {
  label: string;
  variant?: TagVariant;
  size?: TagSize;
  /** 16 points wide, before the label. */
  icon?: string;
}

/** Chip with a short fact, such as a date, a discount or a count. */
export function Tag({ label, variant, size = 'MEDIUM', icon, ...rest }: TagProps) {
  const { tagVariants } = useTheme();
  const { color, ...box } = tagVariants[variant ?? 'defaults'];
  const isLarge = size === 'LARGE';
  return (
    <View
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      gap="50"
      minHeight={isLarge ? 28 : 24}
      paddingHorizontal={isLarge ? '150' : '100'}
      borderRadius="default"
      {...box}
      {...rest}
    >
      {icon && <Icon svg={icon} size={16} color={color} />}
      <Text variant="labelSm" color={color} numberOfLines={1} flexShrink={1}>
        {label}
      </Text>
    </View>
  );
}
